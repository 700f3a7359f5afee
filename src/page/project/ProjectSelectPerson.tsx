/*
 * Serves three purposes with one list of people: choosing a single person in charge, choosing
 * several members, or only showing who was chosen. selectType decides between the first two, and
 * disable takes away the presses and the confirm button.
 */
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { Roster } from '@/page/pickers/Roster'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Person } from '@/service/endpoints/approvalApi'
import type { ProjectRoutes } from './routes'

type Params = ProjectRoutes['ProjectSelectPerson']

const start = ({ hasSelectedCopy = [] }: Params) => ({ chosen: hasSelectedCopy })

/** Chooses who is in charge of a project, or its members; or shows them. */
export function ProjectSelectPerson() {
  const [{ chosen }, screen] = useScreen(start)
  // Without a selectType the page chooses the person in charge.
  const { selectType = 'Boss', disable = false, selectPerson } = screen.params
  const isBoss = selectType === 'Boss'
  // A press on a chosen person takes them out. Otherwise a new person in charge replaces the
  // earlier one, while a new member is appended: with 1 chosen, pressing 2 gives 2 for Boss, and 1
  // and 2 for Member.
  const press = ({ id, name }: Person) => {
    const { chosen } = screen.state
    const left = chosen.filter((person) => person.id !== id)
    if (left.length < chosen.length) return screen.setState({ chosen: left })
    screen.setState({ chosen: [...(isBoss ? [] : chosen), { id, name }] })
  }
  const save = () => {
    const { chosen } = screen.state
    if (!passes([[!chosen.length, isBoss ? '请选择项目负责人' : '请选择项目成员']])) return
    selectPerson?.(chosen)
    screen.navigation.goBack()
  }
  return (
    <Page title={isBoss ? '选择负责人' : '选择成员'} bottom={!disable && <WideButton title="确认" onPress={save} />}>
      <Roster
        searches
        isMarked={({ id }) => chosen.some((person) => person.id === id)}
        press={disable ? undefined : press}
      />
    </Page>
  )
}
