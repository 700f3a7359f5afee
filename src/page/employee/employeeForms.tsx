/*
 * Draws one form for three tasks: adding an employee, editing one and accepting an applicant.
 * Whatever differs between them comes from the kind, which fills the state from the route's
 * params, names the ids and sends the request. The rows write into the screen's state, and saving
 * checks that state, builds the body from it and sends it. After a good answer the popup is shown,
 * and the other pages are told a little later.
 */
import { StyleSheet, View } from 'react-native'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { ask } from '@/screen/ask'
import { confirmLeave, useOnce, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import { getOrganizationData, employeeErrors, loadCurrentEmpNo } from './EmployeeActions'
import { acceptKind, addKind, bodyOf, checksOf, editKind } from './employeeForm'
import type { EmployeeFormState, FormKind } from './employeeForm'
import { ContactRows, PersonRows, PostRows } from './employeeRows'
import type { PostParts } from './employeeRows'

export const EmployeeAdd = () => <EmployeeForm kind={addKind} />
export const EmployeeEdit = () => <EmployeeForm kind={editKind} />
export const EmployeeEditNewEmp = () => <EmployeeForm kind={acceptKind} />

type Parts = PostParts & { submitSucMenu: TextPopupHandle }

/**
 * The leading blank belongs to the text: roleText in codes.ts puts one before each role name.
 * Without it the comparison below would fail for a text made that way.
 */
const administrator = ' 超级管理员'

function EmployeeForm<Params>({ kind }: { kind: FormKind<Params> }) {
  const [, screen] = useScreen<EmployeeFormState, Params, Parts>(kind.start, (screen) => {
    const { role, roleId } = screen.state
    if (kind.asksLastNo) screen.dispatch(loadCurrentEmpNo(screen, employeeErrors))
    if (role === administrator && String(roleId) === '1') Tool.showToast('只可编辑管理员的账号信息')
  })
  const { navigation, dispatch, setState } = screen
  const isLocked = kind.isLocked?.(screen.params) ?? false

  const save = useOnce(async () => {
    if (!passes(checksOf(screen.state))) return
    // Built once, before the request, so that the pages told later get the record that was sent,
    // even if a field changes meanwhile.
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
        // The first unit gives the name and id that are sent, and the whole list is kept for the
        // next visit to that page. An empty choice leaves the form as it was.
        const [unit] = units
        if (unit) setState({ units, org: unit.name, orgId: unit.id })
      },
    })
  }

  return (
    <Page
      title={kind.title}
      scrolls
      back={() => confirmLeave(navigation.goBack)}
      bottom={<WideButton title="保存" onPress={save} />}
    >
      <PersonRows screen={screen} isLocked={isLocked} />
      <View style={styles.gap} />
      <PostRows screen={screen} isLocked={isLocked} chooseUnit={chooseUnit} />
      <View style={styles.gap} />
      <ContactRows screen={screen} isLocked={isLocked} />
      <SubmitSuccessPopup ref={screen.part('submitSucMenu')} backWithSuc={navigation.goBack} />
    </Page>
  )
}

const styles = StyleSheet.create({ gap: { height: 10 } })
