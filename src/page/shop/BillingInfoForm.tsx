/*
 * One form serves for adding and for editing invoicing details. Its state starts from empty,
 * overlaid with the billInfo of the route if there is one, and the inputs write back field by
 * field. Saving checks the fields, then dispatches saveBilling, where the presence of an id
 * decides between a change and a new entry. That action reports success through the popup
 * registered as submitSucMenu, and closing the popup that way leads back.
 */
import { useRef } from 'react'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { FormRow } from '@/component/row/FormRow'
import { SwitchRow } from '@/component/row/SwitchRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { InvoiceTypeMenu } from '@/component/wheel/InvoiceTypeMenu'
import { confirmLeave, passes, useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { BillingInfo } from '@/service/endpoints/shopApi'
import { Tool } from '@/service/Tool'
import { saveBilling } from './BillingActions'
import { billingType } from './billingTypes'
import type { ShopRoutes } from './routes'

type Fields = Omit<BillingInfo, 'id'>

/**
 * Field, label and placeholder of each text input, in the order shown. The same list yields the
 * checks for missing values, so a row added here is required as well.
 */
const rows = [
  ['title', '发票抬头', '请填写发票抬头'],
  ['taxNo', '发票税号', '请输入18位税号'],
  ['bank', '开户行', '请输入开户行全称'],
  ['accountNo', '银行账号', '请输入银行账号'],
  ['phone', '联系电话', '请输入手机号或者座机'],
  ['address', '所在地址', '请输入地址'],
] as const

/**
 * The fields whose input gets the words flag; tax number, account number and phone do without it.
 */
const words: readonly string[] = ['title', 'bank', 'address']

const empty: Fields = {
  type: '',
  title: '',
  taxNo: '',
  bank: '',
  accountNo: '',
  phone: '',
  address: '',
  isDefault: false,
}

export const BusinessBillAdd = () => <BillingInfoForm title="新增开票信息" />
export const BusinessBillEdit = () => <BillingInfoForm title="编辑开票信息" />

function BillingInfoForm({ title }: { title: string }) {
  // billInfo is spread after empty, so its values win and fields it lacks still start with a
  // defined value. On the way in for a new entry there is no billInfo, and everything starts
  // blank.
  const [billing, screen] = useScreen<
    Fields,
    Partial<ShopRoutes['BusinessBillEdit']> | undefined,
    { submitSucMenu: TextPopupHandle }
  >((params) => ({ ...empty, ...params?.billInfo }))
  const types = useRef<PopupHandle>(null)
  const { navigation } = screen
  const save = useOnce(async () => {
    // The fields are picked one by one because the state of an edited entry also holds what else
    // came with billInfo, such as its id. The id travels separately.
    const { type, title, taxNo, bank, accountNo, phone, address, isDefault } = screen.state
    const sent = { type, title, taxNo, bank, accountNo, phone, address, isDefault }
    // Each pair is a condition that means something is wrong and the message for it. Missing
    // values come before malformed ones, so an empty phone is called missing before its format is
    // judged. Note the opposite senses: isPhoneNumber is true for a good number,
    // checkBillNumberCode for a bad one.
    const isRight = passes([
      [!type, '发票类型未填写，请填写发票类型'],
      ...rows.map(([field, name]) => [!sent[field], `${name}未填写，请填写${name}`] as const),
      [!Tool.isPhoneNumber(phone), '电话格式填写错误，请重新填写'],
      [Tool.checkBillNumberCode(taxNo), '发票税号填写错误，请重新填写'],
    ])
    if (isRight) await screen.dispatch(saveBilling(sent, screen, screen.params?.billInfo?.id))
  })
  return (
    <Page
      title={title}
      scrolls
      back={() => confirmLeave(navigation.goBack)}
      bottom={<WideButton title="保存" onPress={save} />}
    >
      <FormRow
        name="发票类型"
        value={billing.type && billingType(billing.type)}
        isRequest
        isArrow
        edit={() => types.current?.show()}
      />
      {rows.map(([field, name, placeHolder]) => (
        <TextInputRow
          key={field}
          name={name}
          placeHolder={placeHolder}
          maxNum={30}
          isRequest
          words={words.includes(field)}
          defaultValue={billing[field]}
          onChangeText={(text) => screen.setState({ [field]: text })}
        />
      ))}
      <SwitchRow name="设为默认" value={billing.isDefault} change={(isDefault) => screen.setState({ isDefault })} />
      <InvoiceTypeMenu ref={types} forBillingInfo manualAddBillItem={(type) => screen.setState({ type })} />
      <SubmitSuccessPopup ref={screen.part('submitSucMenu')} backWithSuc={navigation.goBack} />
    </Page>
  )
}
