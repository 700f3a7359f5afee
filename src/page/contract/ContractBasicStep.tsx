import { useRef } from 'react'
import { WideButton } from '@/component/base/WideButton'
import { BoundedCalendarPicker } from '@/component/calendar/BoundedCalendarPicker'
import type { BoundedCalendarPickerHandle } from '@/component/calendar/BoundedCalendarPicker'
import { WizardStep } from '@/component/page/WizardPage'
import { BottomListMenu } from '@/component/popup/BottomListMenu'
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import type { Screen } from '@/screen/useScreen'
import type { ContractType } from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'
import { fileCount, livePlans } from './contractForm'
import type { ContractForm } from './contractForm'

const directions: { name: string; type: ContractType }[] = [
  { name: '付款', type: 'PAY' },
  { name: '收款', type: 'GAIN' },
]

/** Where the form of a new contract and that of a stored one differ. */
const ways = {
  new: { remark: ['合同概要', '请输入概要'], readers: '查看', noFiles: '', choosesType: true },
  edit: { remark: ['备注', '请输入备注'], readers: '', noFiles: '无', choosesType: false },
} as const

interface ContractBasicStepProps {
  screen: Screen<ContractForm>
  way: keyof typeof ways
  nextStep: () => void
}

/** The first step of both wizards: the contract itself. */
export function ContractBasicStep({ screen, way, nextStep }: ContractBasicStepProps) {
  const { state, navigation } = screen
  const { remark, readers, noFiles, choosesType } = ways[way]
  const typeMenu = useRef<BottomListMenuHandle<(typeof directions)[number]>>(null)
  const calendar = useRef<BoundedCalendarPickerHandle>(null)

  const input = (field: 'code' | 'partya' | 'partyaPrincipal' | 'partyb' | 'partybPrincipal', name: string) => (
    <TextInputRow
      name={name}
      placeHolder={`请输入${name}`}
      defaultValue={state[field]}
      onChangeText={(text) => screen.setState({ [field]: text })}
    />
  )
  const chooseCategory = () => {
    const { type } = screen.state
    if (!type) return Tool.showToast('请选择收付款类型')
    navigation.navigate('ContractLabel', { type, getContractType: (category) => screen.setState({ category }) })
  }
  const chooseReaders = () => {
    const { restricts } = screen.state
    navigation.navigate('ContractRestricts', {
      organizationData: restricts.filter(({ target }) => target === 'ORG'),
      personData: restricts.filter(({ target }) => target === 'EMP'),
      isNew: way === 'new',
      selectOrganization: (restricts) => screen.setState({ restricts }),
    })
  }
  const chooseFiles = () => {
    const { files: hasUpLoadFiles, addFile, deleteFile } = screen.state
    if (way === 'new') {
      const getHasUploadFiles = (files: ContractForm['files']) => screen.setState({ files })
      return navigation.navigate('NewUploadFile', { hasUpLoadFiles, getHasUploadFiles })
    }
    navigation.navigate('EditUploadFile', {
      hasUpLoadFiles,
      addFile,
      deleteFile,
      getHasUploadFiles: (files, addFile, deleteFile) => screen.setState({ files, addFile, deleteFile }),
    })
  }
  const choosePlans = () =>
    navigation.navigate('ContractBudgetList', {
      plans: screen.state.plans,
      isEdit: true,
      getContractBudget: (plans) => screen.setState({ plans }),
    })
  const planCount = livePlans(state.plans).length
  return (
    <WizardStep bottom={<WideButton title="下一步" onPress={nextStep} />}>
      <TextInputRow
        name="合同名称"
        isRequest
        placeHolder="请输入合同名称"
        defaultValue={state.name}
        onChangeText={(name) => screen.setState({ name })}
      />
      <TextInputRow
        name="合同简称"
        isRequest
        placeHolder="请输入合同简称"
        defaultValue={state.shortName}
        onChangeText={(shortName) => screen.setState({ shortName })}
      />
      <FormRow
        name="收付款类型"
        isRequest
        isArrow={choosesType}
        value={directions.find(({ type }) => type === state.type)?.name}
        edit={choosesType ? () => typeMenu.current?.show(directions, 'name') : undefined}
      />
      <FormRow name="合同分类" isRequest isArrow value={state.category?.name} edit={chooseCategory} />
      {input('code', '合同编号')}
      {input('partya', '甲方单位')}
      {input('partyaPrincipal', '甲方代表')}
      {input('partyb', '乙方单位')}
      {input('partybPrincipal', '乙方代表')}
      <TextInputRow
        name="合同金额（元）"
        placeHolder="请输入合同金额（元）"
        keyboardType="numeric"
        defaultValue={state.amount}
        onChangeText={(amount) => screen.setState({ amount })}
      />
      <FormRow
        name="签订日期"
        isArrow
        value={Tool.getDate(state.signDate || null, 'yyyy-MM-dd')}
        edit={() => calendar.current?.show()}
      />
      <TextInputRow
        name={remark[0]}
        placeHolder={remark[1]}
        defaultValue={state.remark}
        onChangeText={(remark) => screen.setState({ remark })}
      />
      <FormRow name="查阅权限" isArrow value={readers} edit={chooseReaders} marginTop={5} />
      <FormRow
        name="附件上传"
        isArrow
        value={fileCount(state.files) || noFiles}
        numberOfLines={1}
        edit={chooseFiles}
        marginTop={5}
      />
      <FormRow
        name="合同预算"
        isArrow
        value={planCount ? `${planCount}个合同预算` : '无'}
        edit={choosePlans}
        marginTop={5}
      />
      <BottomListMenu
        ref={typeMenu}
        selectProgress={({ type }) => {
          // The categories belong to their direction.
          if (type !== screen.state.type) screen.setState({ type, category: null })
        }}
      />
      <BoundedCalendarPicker
        ref={calendar}
        date={state.signDate || null}
        selectDate={({ timestamp }) => screen.setState({ signDate: timestamp })}
        clearDate={() => screen.setState({ signDate: '' })}
      />
    </WizardStep>
  )
}
