/*
 * Shows the popups, the popover menu and the filter tabs, each opened by pressing its row or tab.
 * The popups are driven through refs: a row calls show on the handle, and the popup sits closed at
 * the end of the card until then. The tabs imitate a filter menu without having one, by counting
 * their own presses.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { FilterTabButton } from '@/component/filter/FilterTabButton'
import type { FilterLabelHandle } from '@/component/filter/useFilterLabel'
import { AlertView } from '@/component/popup/AlertView'
import { ListMovedTip } from '@/component/popup/ListMovedTip'
import { PopoverMenu } from '@/component/popup/PopoverMenu'
import type { PopoverMenuHandle } from '@/component/popup/PopoverMenu'
import type { PopupHandle } from '@/component/popup/Popup'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import { Tool } from '@/service/Tool'
import { Sample } from './Sample'

export function NoticeSamples() {
  // The handles are null until the popups have mounted, hence the optional calls in the rows.
  const alert = useRef<TextPopupHandle>(null)
  const success = useRef<TextPopupHandle>(null)
  const moved = useRef<PopupHandle>(null)
  const menu = useRef<PopoverMenuHandle>(null)
  // The popover is given this view when it is shown, as its anchor. The wrapper sets collapsable
  // to false because Android may otherwise drop a plain layout view, leaving no native view to
  // measure.
  const menuRow = useRef<View>(null)
  // Only navigation is wanted from the screen; its state is empty.
  const [, { navigation }] = useScreen({})
  /** The way that all forms go. */
  const showApplications = () => {
    Tool.showToast('已返回')
    navigation.navigate('Approval', { mineApply: true })
  }
  return (
    <Sample title="提示与筛选">
      <View style={styles.strip}>
        <Tab title="状态" values={['审批中', '']} />
        <Tab title="类型" values={['业务付款申请', '']} />
        <Tab title="筛选" values={['']} />
      </View>
      <FormRow name="确认提示" isArrow edit={() => alert.current?.show()} />
      <FormRow name="提交成功" isArrow edit={() => success.current?.show()} />
      <FormRow name="列表移动提示" isArrow edit={() => moved.current?.show()} />
      <View ref={menuRow} collapsable={false}>
        <FormRow name="浮动菜单" isArrow edit={() => menu.current?.show(menuRow.current)} />
      </View>
      <PopoverMenu
        ref={menu}
        items={['编辑资料', '删除'].map((text) => ({ text, choose: () => Tool.showToast(text) }))}
      />
      <AlertView ref={alert} message="信息未保存，确定离开吗？" save={() => alert.current?.hide()} />
      <SubmitSuccessPopup ref={success} backWithSuc={showApplications} />
      <ListMovedTip ref={moved} />
    </Sample>
  )
}

/** Every second press chooses the next value, as a menu would. */
function Tab({ title, values }: { title: string; values: string[] }) {
  // The tab's label and selected look are changed through this handle, not through props.
  const tab = useRef<FilterLabelHandle>(null)
  // A ref, not state, since the count itself is never rendered.
  const presses = useRef(0)
  // Odd presses mark the tab as selected; even ones unmark it and set the next value. With ['审批中',
  // ''], press 2 takes index 2 / 2 - 1 = 0, press 4 takes index 1, which is the empty value, and
  // press 6 wraps round to index 0.
  const press = () => {
    const opens = presses.current++ % 2 === 0
    tab.current?.setSelected(opens)
    if (!opens) tab.current?.setSelectValue(values[(presses.current / 2 - 1) % values.length] ?? '')
  }
  return <FilterTabButton ref={tab} title={title} bgStyle={styles.tab} onPress={press} />
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', height: 45, backgroundColor: 'white' },
  tab: { flex: 1 },
})
