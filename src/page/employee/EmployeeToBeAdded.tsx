/*
 * Lists the people who wait to join the company and lets the user accept or refuse each of them.
 * Accepting opens the form for a new employee, filled with the applicant's data and the employee
 * number read beforehand. Refusing asks for a reason in a pop-up and then sends it. One event
 * about a changed list ties the parts together: it reloads the list, the count of applicants and
 * the number.
 */
import { StyleSheet, View } from 'react-native'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useOnce } from '@/screen/forms'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import type { Applicant } from '@/service/endpoints/employeeApi'
import { Tool } from '@/service/Tool'
import {
  denyApplicant,
  getEmpApplyNum,
  getEmployeeAppliedList,
  loadCurrentEmpNo,
  setEmployeeAppliedListFooter,
} from './EmployeeActions'
import { PillButton } from './PillButton'
import { RefusalPopup } from './RefusalPopup'
import type { RefusalHandle } from './RefusalPopup'

/** Those who have asked to join the company. */
export function EmployeeToBeAdded() {
  const [, screen] = useScreen<{ currentEmpNo?: string }, undefined, { refusal: RefusalHandle }>({}, (screen) => {
    const { dispatch } = screen
    // Read on opening and not on accepting, so the number is usually at hand when a form opens.
    dispatch(loadCurrentEmpNo(screen))
    // A refusal sends this event too, even after a failed request, so what follows must do no harm
    // when nobody was accepted. The list listens to the same event on its own, through reloadOn.
    screen.listen('employeeAppliedListChanged', () => {
      dispatch(getEmpApplyNum())
      // Whoever has just been accepted has taken a number: the next one must not get the same.
      screen.setState({ currentEmpNo: undefined })
      // loadCurrentEmpNo stores a number only if one arrives. That is why the old one is cleared
      // first: after a failed read the state is then empty instead of outdated.
      dispatch(loadCurrentEmpNo(screen))
    })
  })
  const { list } = useSliceList('employeeAppliedListReducer', {
    load: getEmployeeAppliedList,
    footer: setEmployeeAppliedListFooter,
    reloadOn: ['employeeAppliedListChanged'],
  })
  // The applicant's id names the application and not the person, so it travels as corpJoinId
  // beside userId. The number is read at the press and is undefined while a new one is still on
  // its way, so the form must cope without it.
  const accept = ({ id: corpJoinId, userId, name, phone, createTime }: Applicant) => {
    const { currentEmpNo } = screen.state
    screen.navigation.push('EmployeeEditNewEmp', { userId, name, phone, createTime, corpJoinId, currentEmpNo })
  }
  // The action closes the pop-up itself, after success and failure alike, so nothing here waits
  // for the result.
  const refuse = useOnce((id: Id, reason: string) =>
    screen.dispatch(denyApplicant(id, reason, () => screen.refusal.hide())),
  )
  return (
    <Page title="待加入员工">
      <RefreshListView
        {...list}
        renderItem={(applicant) => (
          <ApplicantRow
            applicant={applicant}
            refuse={() => screen.refusal.show(applicant.id)}
            accept={() => accept(applicant)}
          />
        )}
      />
      <RefusalPopup ref={screen.part('refusal')} refuse={refuse} />
    </Page>
  )
}

interface ApplicantRowProps {
  applicant: Applicant
  refuse: () => void
  accept: () => void
}

/**
 * The group carries the applicant's name as its label, which tells apart the equal buttons of the
 * rows for a screen reader. The remark is tested with !! so that an empty one yields false: React
 * Native wants strings inside a Text, even an empty one.
 */
const ApplicantRow = ({ applicant: { name, phone, remark, createTime }, refuse, accept }: ApplicantRowProps) => (
  <View style={styles.row} role="group" aria-label={name}>
    <View style={styles.head}>
      <Text style={[styles.strong, styles.name]} numberOfLines={1}>
        {name}
      </Text>
      <Text style={styles.strong} numberOfLines={1}>
        {phone}
      </Text>
    </View>
    {!!remark && <Text style={styles.remark}>{remark}</Text>}
    <Text style={styles.date}>{Tool.getDate(createTime, 'yyyy-MM-dd')}</Text>
    <View style={styles.buttons}>
      <PillButton title="拒绝加入" outlined onPress={refuse} style={styles.button} />
      <PillButton title="同意加入" onPress={accept} style={styles.button} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: { ...card, padding: 15, gap: 6 },
  head: { flexDirection: 'row', gap: 10 },
  strong: { ...bold, fontSize: 17, lineHeight: 24, color: Color.text },
  name: { flex: 1 },
  remark: { fontSize: 14, lineHeight: 20, color: Color.grayText },
  date: { fontSize: 12, lineHeight: 18, color: Color.quietGray },
  buttons: { flexDirection: 'row', gap: 15, marginTop: 8 },
  button: { flex: 1, height: 36 },
})
