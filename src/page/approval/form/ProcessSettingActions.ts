import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import type { CheckListPopupHandle } from '@/component/popup/CheckListPopup'
import { ask, askRows } from '@/screen/ask'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { Person, ProcessName, ProcessSetting } from '@/service/endpoints/approvalApi'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'

interface TemplateMenus {
  progressMenu?: BottomListMenuHandle<ProcessName>
  progressPopView?: CheckListPopupHandle<ProcessName>
}

/** Opens the page's menus with the approval templates of one kind of document. */
export const getProgressList =
  (type: string, screen: TemplateMenus): Thunk =>
  () =>
    askRows(
      () => Api.availableProgressList({ type }),
      '暂无可选流程',
      (templates) => {
        screen.progressMenu?.show(templates, 'name')
        screen.progressPopView?.show(templates, '审批流程')
      },
    )

/** A chosen template with one place for the approver of each node. */
export interface ProcessPick {
  progressItem: ProcessName | null
  progressDetail: ProcessSetting | null
  stepChargeArray: (Person | null)[]
}

/** Takes a template with its nodes. One without nodes leaves the earlier choice. */
export const getProgressDetail =
  (progressItem: ProcessName, screen: { setState(patch: ProcessPick): void }): Thunk =>
  () =>
    ask(() => Api.progressDetail(undefined, progressItem.id), {
      done(progressDetail) {
        if (!progressDetail?.auditors?.length) return Tool.showToast('暂无审批节点')
        screen.setState({ progressItem, progressDetail, stepChargeArray: progressDetail.auditors.map(() => null) })
      },
    })

/** Opens the page's menu with those who can approve at one node. */
export const getStepPerson =
  (job: string, orgId: Id, screen: { stepPersonMenu: BottomListMenuHandle<Person> }): Thunk =>
  () =>
    askRows(
      () => Api.progressStepPerson({ job, orgId }),
      '该节点未配置审批人',
      (people) => screen.stepPersonMenu.show(people, 'name'),
    )
