/*
 * Lays out a seal request as rows of label and value. Either part of the detail may be missing:
 * its values are then undefined, except that the filing time and the remark show '-'.
 */
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import type { StampDetail } from '@/service/endpoints/stampApi'
import { Tool } from '@/service/Tool'

/**
 * The number row stands when there is a process or alwaysNumber is set; with the flag alone it has
 * no value.
 */
interface StampRowsProps {
  detail: StampDetail
  /** "审批编号" stands there too when nobody had to approve. */
  alwaysNumber?: boolean
}

/** A seal request on every page that shows one. */
export const StampRows = ({ detail: { stamp, process }, alwaysNumber }: StampRowsProps) => (
  <>
    <FormRow name="印章类型" value={stamp?.stampType} />
    <FormRow name="盖章用途" value={stamp?.usage} />
    <FormRow name="需用时间" value={Tool.getDate(stamp?.useTime, 'yyyy-MM-dd')} />
    <FormRow name="办理单位" value={stamp?.association} marginTop={5} />
    <FormRow name="申请人" value={stamp?.creator} />
    {(process || alwaysNumber) && <FormRow name="审批编号" value={process?.id} />}
    <FormRow name="所属项目" value={stamp?.proj} />
    <FormRow name="提报时间" value={Tool.getDate(stamp?.createTime, 'yyyy-MM-dd hh:mm:ss') || '-'} />
    <WrapFormRow name="备注" value={stamp?.remark || '-'} marginTop={5} />
  </>
)
