import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { PastDateWheelPicker } from '@/component/wheel/PastDateWheelPicker'
import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import { ask } from '@/screen/ask'
import { confirmLeave, useOnce, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { OrgNode } from '@/service/endpoints/commonApi'
import type { JobRole } from '@/service/endpoints/employeeApi'
import { Tool } from '@/service/Tool'
import { AccountStateChoiceRow, EmpStatusChoiceRow, GenderChoiceRow } from './choiceRows'
import { accountStates, empStatuses, genders, textOrLast } from './codes'
import { getJobRoleData, getOrganizationData, employeeErrors, loadCurrentEmpNo } from './EmployeeActions'
import { acceptKind, addKind, bodyOf, checksOf, editKind } from './employeeForm'
import type { EmployeeFormState, FormKind } from './employeeForm'
import { JobLevelWheelPicker, OrgWheelPicker, RoleWheelPicker } from './wheels'

export const EmployeeAdd = () => <EmployeeForm kind={addKind} />
export const EmployeeEdit = () => <EmployeeForm kind={editKind} />
export const EmployeeEditNewEmp = () => <EmployeeForm kind={acceptKind} />

interface Parts {
  actionSheetAccountState: RecordWheelHandle<OrgNode>
  actionSheetJobRank: PopupHandle
  actionSheetJobRole: RecordWheelHandle<JobRole>
  dateMenu: PopupHandle
  submitSucMenu: TextPopupHandle
}

type TextField = 'phone' | 'empNo' | 'name' | 'email' | 'identityNo' | 'qq' | 'wechat'

const administrator = ' 超级管理员'

function EmployeeForm<Params>({ kind }: { kind: FormKind<Params> }) {
  const [state, screen] = useScreen<EmployeeFormState, Params, Parts>(kind.start, (screen) => {
    const { role, roleId } = screen.state
    if (kind.asksLastNo) screen.dispatch(loadCurrentEmpNo(screen, employeeErrors))
    if (role === administrator && roleId === 1) Tool.showToast('只可编辑管理员的账号信息')
  })
  const { navigation, dispatch, setState } = screen
  const isLocked = kind.isLocked?.(screen.params) ?? false

  const save = useOnce(async () => {
    if (!passes(checksOf(screen.state, !kind.entersNow))) return
    const body = bodyOf(screen.state, kind, screen.params)
    await ask(() => kind.send(body, screen), {
      hud: false,
      failed: Constants.Net_Err,
      done() {
        screen.submitSucMenu.show(kind.saved)
        // Also when the page has been left by then: the others have to know.
        setTimeout(() => kind.tells.run(body, dispatch), kind.tells.after)
      },
    })
  })
  const chooseUnit = () => {
    if (!kind.anyUnit) return dispatch(getOrganizationData(screen))
    navigation.navigate('ProjectSelectOrg', {
      hasSelectData: screen.state.units,
      selectOrganization(units) {
        const [unit] = units
        if (unit) setState({ units, org: unit.name, orgId: unit.id })
      },
    })
  }

  const text = (name: string, field: TextField, placeHolder = '请输入', isRequest = false) =>
    isLocked && field !== 'phone' ? (
      <FormRow name={name} value={state[field]} />
    ) : (
      <TextInputRow
        name={name}
        placeHolder={placeHolder}
        isRequest={isRequest}
        maxNum={30}
        defaultValue={state[field]}
        onChangeText={(text) => {
          // Leaving an input tells its text too.
          if (text !== (screen.state[field] ?? '')) setState({ [field]: text })
        }}
      />
    )
  const choice = (name: string, value: string, row: ReactNode) =>
    isLocked ? <FormRow name={name} value={value} /> : row
  const pick = (name: string, value: string | null, open: () => void) =>
    isLocked ? (
      <FormRow name={name} value={value} />
    ) : (
      <FormRow name={name} value={value} isRequest isArrow edit={open} />
    )

  const { status, gender, org, registTime, empStatus, job, role, currentEmpNo = '' } = state
  const entered = registTime ?? (kind.entersNow ? Date.now() : null)
  return (
    <Page
      title={kind.title}
      scrolls
      back={() => confirmLeave(navigation.goBack)}
      bottom={<WideButton title="保存" onPress={save} />}
    >
      {text('登录账号/手机号', 'phone', '请输入手机账号', true)}
      {choice(
        '账号状态',
        textOrLast(accountStates, status),
        <AccountStateChoiceRow
          title="账号状态"
          isOK={status}
          selectAccountState={(isOK) => setState({ status: isOK ? 'OK' : 'DISABLED' })}
        />,
      )}
      {text('编号', 'empNo', `上次录入至${currentEmpNo}`, true)}
      {text('姓名', 'name', undefined, true)}
      {choice(
        '性别',
        textOrLast(genders, gender),
        <GenderChoiceRow
          title="性别"
          gender={gender}
          selectGender={(isMale) => setState({ gender: isMale ? 'MALE' : 'FEMALE' })}
        />,
      )}

      <View style={styles.gap} />
      {pick('所属组织', org, chooseUnit)}
      {pick('入职时间', entered ? Tool.getDate(entered, 'yyyy-MM-dd') : '', () => screen.dateMenu.show())}
      {choice(
        '用户状态',
        textOrLast(empStatuses, empStatus),
        <EmpStatusChoiceRow
          title="用户状态"
          empStatus={empStatus}
          selectWorkOrNot={(empStatus) => setState({ empStatus })}
        />,
      )}
      {pick('职级', job, () => screen.actionSheetJobRank.show())}
      {pick('职务', role, () => dispatch(getJobRoleData(screen)))}

      <View style={styles.gap} />
      {text('常用邮箱', 'email')}
      {text('身份证号', 'identityNo')}
      {text('联系QQ', 'qq')}
      {text('微信号', 'wechat')}

      {!kind.anyUnit && (
        <OrgWheelPicker
          ref={screen.part('actionSheetAccountState')}
          selectOrganization={({ id, name }) => setState({ orgId: id, org: name })}
        />
      )}
      <PastDateWheelPicker ref={screen.part('dateMenu')} selectDate={(registTime) => setState({ registTime })} />
      <JobLevelWheelPicker
        ref={screen.part('actionSheetJobRank')}
        selectJobRank={({ name, type }) => setState({ job: name, jobId: type })}
      />
      <RoleWheelPicker
        ref={screen.part('actionSheetJobRole')}
        selectJobRole={({ id, name }) => setState({ roleId: id, role: name })}
      />
      <SubmitSuccessPopup ref={screen.part('submitSucMenu')} backWithSuc={navigation.goBack} />
    </Page>
  )
}

const styles = StyleSheet.create({ gap: { height: 10 } })
