/*
 * Types the params of the seal pages and merges them into the app's RouteParams, so that
 * navigating to them is checked.
 */
import type { Id } from '@/service/ApiReply'
import type { StampDetail } from '@/service/endpoints/stampApi'

export interface StampRoutes {
  StampApplyList: undefined
  StampEmployeeList: undefined
  NewStampApply: undefined
  EditStampApply: {
    detailData: StampDetail
    /** Called once the change is filed. */
    refreshStampDetail?: () => void
  }
  /**
   * The detail is read before the push; progressId serves to read it again.
   */
  StampApplyDetail: { progressId: Id; approvalDetail: StampDetail }
  SelectStampType: { selectedTypes: string[]; selectType: (types: string[]) => void }
}

declare module '@/service/routes' {
  interface RouteParams extends StampRoutes {}
}
