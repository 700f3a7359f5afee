/*
 * Draws one employee as a card that can be pressed, with the avatar at the left and three lines
 * beside it. Name and phone come first, then unit and role, then the states and the date of
 * joining. It holds no state and loads nothing: what it shows comes from its props.
 */
import { StyleSheet, View } from 'react-native'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Avatar } from '@/component/picture/Avatar'
import { Color } from '@/service/Color'
import type { Employee } from '@/service/endpoints/employeeApi'
import { Tool } from '@/service/Tool'
import { accountStates, empStatuses, textOrLast } from './codes'

interface EmployeeRowProps {
  employee: Employee
  /**
   * Ready to show: the list derives it from the roles it has loaded, because the row has no access
   * to them.
   */
  role: string
  onPress: () => void
}

/** Somebody in the list of the company's people. */
export function EmployeeRow({ employee, role, onPress }: EmployeeRowProps) {
  const { avatar, name, phone, org, status, empStatus, registTime } = employee
  // Account state and employment state share one Text, set apart by two spaces, so the pair stays
  // together at the left end of the line.
  const states = `${textOrLast(accountStates, status)}  ${textOrLast(empStatuses, empStatus)}`
  // An employee who joined on 1 March 2024 gets 2024-03-01入职. Without a registTime the text is
  // empty, so the suffix never stands alone.
  const since = registTime ? `${Tool.getDate(registTime, 'yyyy-MM-dd')}入职` : ''
  return (
    <PressRow style={styles.row} onPress={onPress}>
      <Avatar avatar={avatar} name={name} size={60} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.phone} numberOfLines={1}>
            {phone}
          </Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.org} numberOfLines={1}>
            {org}
          </Text>
          <Text style={styles.role} numberOfLines={1}>
            {role}
          </Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.small}>{states}</Text>
          <Text style={styles.small}>{since}</Text>
        </View>
      </View>
    </PressRow>
  )
}

/**
 * Name and unit have flex 1, so they take the room that is left and are cut to one line when it is
 * short. The role may grow to 120 at most, which keeps a long one from pushing the unit out.
 */
const styles = StyleSheet.create({
  row: { ...card, minHeight: 100, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  lines: { flex: 1, gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  name: { ...bold, flex: 1, fontSize: 16, lineHeight: 22, color: Color.text },
  phone: { fontSize: 14, lineHeight: 20, color: Color.grayText },
  org: { flex: 1, fontSize: 14, lineHeight: 20, color: Color.grayText },
  role: { maxWidth: 120, fontSize: 14, lineHeight: 20, textAlign: 'right', color: Color.grayText },
  small: { fontSize: 12, lineHeight: 18, color: Color.quietGray },
})
