/*
 * Fills in one deduction in the shared item popup: a work team, an amount and a remark. The team
 * can be typed freely or picked from suggestions fetched while typing; only a picked team has an
 * id. Each input reports a patch, and the popup merges it into the row and runs the checks when
 * the row is taken.
 */
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import type { WorkTeam } from '@/service/endpoints/chargeUpApi'
import type { ParttimeStatementDeduction } from '@/service/statements'
import { counted, typed } from './itemInputs'
import { ItemPopup } from './ItemPopup'
import type { ItemPopupProps } from './ItemPopup'
import { isFilled } from './statementRows'

/**
 * The popup also lays a given row over these values, so fields that a saved row lacks become empty
 * text.
 */
const blank: ParttimeStatementDeduction = { id: '', targetId: '', amount: '', target: '', remark: '' }

/**
 * The first failing check supplies the message, so an empty amount is reported as missing before
 * its value is judged. Negating the comparison also rejects text that is no number: NaN > 0 is
 * false.
 */
const checks = ({ target, amount }: ParttimeStatementDeduction) =>
  [
    [!target, '请输入扣款对象'],
    [!isFilled(amount), '请输入扣款金额'],
    [!(Number(amount) > 0), '扣款金额应大于0'],
  ] as const

/** Fills in what is owed to one other work team. */
export const DeductionModal = (props: ItemPopupProps<ParttimeStatementDeduction>) => (
  <ItemPopup title="添加扣款明细" blank={blank} checks={checks} {...props}>
    {(row, change) => (
      <>
        <WorkTeamRow row={row} change={change} />
        <AmountInputRow
          name="扣款金额（元）"
          isRequest
          defaultValue={row.amount}
          onChangeText={(amount) => change({ amount })}
          {...counted}
        />
        <TextInputRow name="备注" defaultValue={row.remark} onChangeText={(remark) => change({ remark })} {...typed} />
      </>
    )}
  </ItemPopup>
)

interface WorkTeamRowProps {
  row: ParttimeStatementDeduction
  change: (patch: ParttimeStatementDeduction) => void
}

/** The name of a work team, typed or chosen among those that the service finds for it. */
function WorkTeamRow({ row, change }: WorkTeamRowProps) {
  const [teams, offer] = useState<readonly WorkTeam[]>([])
  // Numbers the searches, so that only the newest may offer its teams. It is a ref because a reply
  // must compare with the current number, not with that of an old render.
  const search = useRef(0)
  // Also runs one second after the input is left; the delay gives a press on an offered team time
  // to arrive before the list goes.
  const end = () => {
    // Outdates a search still under way, whose reply would otherwise open the list again.
    search.current++
    offer([])
  }
  const type = (text: string) => {
    // The input reports its text again when it is left, without its blanks: the same name stays the chosen team.
    if (text.replace(/\s/g, '') === (row.target ?? '').replace(/\s/g, '')) return change({ target: text })
    // A different name no longer belongs to the chosen team, so its id is dropped.
    change({ target: text, targetId: '' })
    // Typing two names in a row starts searches 1 and 2. If reply 1 comes last, 1 differs from 2
    // and it is ignored.
    const turn = ++search.current
    Api.getWorkTeam({ name: text }).then(
      ({ data }) => {
        if (turn === search.current) offer(data ?? [])
      },
      () => {},
    )
  }
  const choose = ({ id, name }: WorkTeam) => {
    // Comes first, so no late reply covers the choice.
    end()
    change({ target: name, targetId: id })
  }
  return (
    <>
      <TextInputRow
        name="扣款对象"
        isRequest
        defaultValue={row.target}
        onChangeText={type}
        onEndEditing={() => setTimeout(end, 1000)}
        {...typed}
        placeHolder="请选择或输入班组名称"
      />
      {teams.length > 0 && (
        <ScrollView style={styles.teams} keyboardShouldPersistTaps="always" nestedScrollEnabled>
          {teams.map((team) => (
            <PressRow key={team.id} style={styles.team} onPress={() => choose(team)}>
              <Text style={styles.name} numberOfLines={1}>
                {team.name}
              </Text>
            </PressRow>
          ))}
        </ScrollView>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  teams: { flexGrow: 0, maxHeight: 90, backgroundColor: '#f6f7fa' },
  team: { height: 30, justifyContent: 'center', alignItems: 'flex-end', paddingHorizontal: 15 },
  name: { fontSize: 14, lineHeight: 20, color: Color.rowText },
})
