/*
 * One form serves for both adding and editing an address. The route parameters decide which: an
 * item fills the fields at the start and makes saving an edit, and without one the form starts
 * blank and adds. Field changes go straight to the screen state, and saving reads that state,
 * checks it and dispatches the matching action. Success handling, including the return to the
 * list, lies in those actions, which is why they receive the screen.
 */
import { useRef } from 'react'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { AddressInputRow } from '@/component/row/AddressInputRow'
import { FormRow } from '@/component/row/FormRow'
import { SwitchRow } from '@/component/row/SwitchRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { RegionPicker } from '@/component/wheel/RegionPicker'
import { confirmLeave, passes, useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { DeliveryAddress } from '@/service/endpoints/addressApi'
import { Tool } from '@/service/Tool'
import { addAddressUrl, editAddressUrl } from './AddressActions'
import type { ShopRoutes } from './routes'

type Fields = Omit<DeliveryAddress, 'id'>
/**
 * Partial makes item optional, so the compiler insists on the check in save.
 */
type FormParams = ShopRoutes['NewAddress'] & Partial<ShopRoutes['EditAddress']>

const empty: Fields = {
  name: '',
  phone: '',
  province: '',
  city: '',
  county: '',
  address: '',
  zipcode: '',
  isDefault: false,
}

/**
 * Picks the eight fields by name. The state was spread from item and so still carries its id at
 * run time, which the type does not show; this keeps such extras out of the request.
 */
const fieldsOf = ({ name, phone, province, city, county, address, zipcode, isDefault }: Fields): Fields => ({
  name,
  phone,
  province,
  city,
  county,
  address,
  zipcode,
  isDefault,
})

export const NewAddress = () => <AddressForm title="添加地址" />
export const EditAddress = () => <AddressForm title="编辑地址" />

function AddressForm({ title }: { title: string }) {
  // Spreading an undefined item adds nothing, so a new address gets the blanks. When editing, the
  // item's values override them.
  const [address, screen] = useScreen<Fields, FormParams>(({ item }) => ({ ...empty, ...item }))
  const { navigation, dispatch } = screen
  // The region row only opens the picker, which then sets province, city and county together.
  const region = useRef<PopupHandle>(null)
  const { name, phone, province, city, county } = address
  // Makes the handler for one text field: change('phone')('138') sets { phone: '138' }. The
  // default switch holds a boolean and therefore sets its state directly.
  const change = (field: keyof Fields) => (text: string) => screen.setState({ [field]: text })
  // Returns the promise of the whole save, because dispatch is awaited, so useOnce can tell when
  // it has ended.
  const save = useOnce(async () => {
    const sent = fieldsOf(screen.state)
    // Each pair holds a condition that is true when the field is wrong, and the message for it.
    // The button is already disabled while a required field is empty, but the form of the phone
    // number is checked only here. The city stands for the whole region.
    const isRight = passes([
      [Tool.isEmptyString(sent.name), '请输入姓名'],
      [!Tool.isPhoneNumber(sent.phone), '手机号不合法'],
      [Tool.isEmptyString(sent.city), '请输入所在地'],
      [Tool.isEmptyString(sent.address), '请输入详细地址名'],
    ])
    if (!isRight) return
    const { item } = screen.params
    // The id is added back from the route's item for an edit; a new address goes without one.
    await dispatch(item ? editAddressUrl({ id: item.id, ...sent }, screen) : addAddressUrl(sent, screen))
  })
  return (
    <Page
      title={title}
      scrolls
      back={() => confirmLeave(navigation.goBack)}
      bottom={
        <WideButton
          title="保存"
          disabled={[name, phone, city, address.address].some(Tool.isEmptyString)}
          onPress={save}
        />
      }
    >
      <TextInputRow
        name="联系人姓名"
        words
        placeHolder="请输入联系人姓名"
        maxNum={30}
        isRequest
        defaultValue={name}
        onChangeText={change('name')}
      />
      <TextInputRow
        name="联系方式"
        placeHolder="请填写收货人联系方式"
        maxNum={11}
        isRequest
        keyboardType="phone-pad"
        defaultValue={phone}
        onChangeText={change('phone')}
      />
      <FormRow
        name="所在地"
        placeHolder="省市区、乡镇等"
        value={county && `${province}${city}${county}`}
        isRequest
        isArrow
        edit={() => region.current?.show()}
      />
      <AddressInputRow
        name="详细地址"
        placeHolder="请输入详细地址"
        maxNum={50}
        isRequest
        defaultValue={address.address}
        onChangeText={change('address')}
      />
      <TextInputRow
        name="邮政编码"
        placeHolder="请输入"
        maxNum={10}
        defaultValue={address.zipcode}
        onChangeText={change('zipcode')}
      />
      <SwitchRow name="设为默认" value={address.isDefault} change={(isDefault) => screen.setState({ isDefault })} />
      <RegionPicker
        ref={region}
        selectLocation={(province, city, county) => screen.setState({ province, city, county })}
      />
    </Page>
  )
}
