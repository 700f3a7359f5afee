/*
 * Lists the user's own seal requests, leads to a new one from the navigation bar and deletes one
 * on a long press, once the user has confirmed. The list component and the deletion both work on
 * the stampReducer slice.
 */
import { useStore } from 'react-redux'
import { NavAddButton } from '@/component/page/NavAddButton'
import { Page } from '@/component/page/Page'
import { confirm } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { StampRow } from '@/service/endpoints/stampApi'
import type { AppStore } from '@/store/createAppStore'
import { deleteStampApplyAtList } from './StampActions'
import { MineStampApplyList } from './StampList'

/** The user's seal requests, to be read and deleted. */
export function StampEmployeeList() {
  const [, screen] = useScreen({})
  const { getState } = useStore() as AppStore
  // The store is read inside the callback, so the deletion gets the list as it stands then, while
  // id and index come from the long press.
  const remove = ({ id }: StampRow, index: number) =>
    confirm('确定删除该条数据吗', () =>
      screen.dispatch(deleteStampApplyAtList(id, getState().stampReducer.stampApplyList, index)),
    )
  return (
    <Page title="请章" right={<NavAddButton rightFunc={() => screen.navigation.navigate('NewStampApply')} />}>
      <MineStampApplyList screen={screen} applicant="提报人" remove={remove} />
    </Page>
  )
}
