/*
 * Edits a single profile field in one page that serves several of them. The route's type picks an
 * entry of profileFields, which brings the title and the update action; the typed text lives in
 * the screen's state until it is saved.
 */
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { RowFrame } from '@/component/row/RowFrame'
import { RowInput } from '@/component/row/RowInput'
import { useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { profileFields } from './profileFields'
import type { MineRoutes } from './routes'

const fieldOf = (params: MineRoutes['EditInfo']) => profileFields.find(({ type }) => type === params.type)

/** Changes one detail of the profile. What is right decides the service. */
export function EditInfo() {
  // A missing value becomes '', so the input holds a string from the start.
  const [{ value }, screen] = useScreen(({ value }: MineRoutes['EditInfo']) => ({ value: value ?? '' }))
  const edited = fieldOf(screen.params)
  const save = useOnce(async () => {
    // With no entry for the route's type, pressing the button sends nothing.
    const edited = fieldOf(screen.params)
    if (edited) await screen.dispatch(edited.update(screen.state.value, screen))
  })
  return (
    <Page title={edited?.title} white scrolls bottom={<WideButton title="确定" onPress={save} />}>
      <RowFrame name={edited?.title}>
        <RowInput
          value={value}
          placeholder={`请输入${edited?.title ?? ''}`}
          aria-label={edited?.title}
          onChangeText={(value) => screen.setState({ value })}
        />
      </RowFrame>
    </Page>
  )
}
