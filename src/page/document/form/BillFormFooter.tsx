/*
 * Draws the closing part of a document form and writes what is entered into the state of the page.
 * The settlement date and the approval row appear only if the configuration asks for them, while
 * the remark and the files are there for every type. Approvers are chosen on a page of their own,
 * which answers through a callback. The uploader is bound to the page as its files part, so the
 * page can reach it.
 */
import { useRef, useState } from 'react'
import { BillAttachmentUploader } from '@/attachment/BillAttachmentUploader'
import type { PopupHandle } from '@/component/popup/Popup'
import { FormRow } from '@/component/row/FormRow'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { FutureDateWheelPicker } from '@/component/wheel/FutureDateWheelPicker'
import type { ApprovedFormParts } from '@/page/approval/form/approvedForm'
import type { Binds, Screen } from '@/screen/useScreen'
import type { Attachment } from '@/service/endpoints/fileApi'
import type { TradeConfig } from '@/service/endpoints/tradeApi'
import { Tool } from '@/service/Tool'
import { asksFor, isPeriodic } from './tradeForm'
import type { TradeForm } from './tradeForm'

interface BillFormFooterProps {
  /**
   * Only the parts of the page used here are asked for, so any form whose state fits TradeForm can
   * supply them.
   */
  screen: Pick<Screen<TradeForm>, 'state' | 'setState' | 'navigation'> & Binds<ApprovedFormParts>
  config: TradeConfig
  /** The files of a saved document. */
  documents?: readonly Attachment[] | null
  onExpanded?: () => void
}

/**
 * A missing time gives empty text rather than a date, and so does 0.
 */
const dayOf = (time: number | null | undefined) => (time ? Tool.getDate(time, 'yyyy-MM-dd') : '')

/** What every document ends with: its settlement, its approval, a remark and files. */
export function BillFormFooter({ screen, config, documents, onExpanded }: BillFormFooterProps) {
  const { date, auditors, remark } = screen.state
  const days = useRef<PopupHandle>(null)
  // The saved files count only for the first render; after that the uploader reports each new
  // number for the title.
  const [fileCount, setFileCount] = useState(documents?.length ?? 0)
  // Passes on the candidates from the configuration, a list for each node. The auditors in the
  // state are the people picked from them.
  const chooseApprovers = () =>
    screen.navigation.push('ApprovalNode', {
      processSetting: config.processSetting,
      auditors: config.auditors,
      // Approvers and receivers of copies are stored in one step. The row then shows the name of
      // the process, not of the people, and stays empty until there is an approver.
      selectCircuit: (auditors, refers) => screen.setState({ auditors, refers }),
    })
  // A periodic document shows the date set in its configuration and cannot change it; otherwise
  // the row shows the date of the form and opens the wheel picker.
  return (
    <>
      {asksFor(config, 'settle') &&
        (isPeriodic(config) ? (
          <FormRow name="固定结算日期" isRequest value={dayOf(config.settleDate)} />
        ) : (
          <FormRow name="结算日期" isRequest isArrow value={dayOf(date)} edit={() => days.current?.show()} />
        ))}
      {asksFor(config, 'process') && (
        <FormRow
          name="审批流程"
          isRequest
          isArrow
          placeHolder="请选择审批流程"
          value={auditors.length ? config.processSetting : ''}
          edit={chooseApprovers}
        />
      )}
      <TextAreaRow
        name="备注"
        placeHolder="请输入备注内容（50个字以内）"
        maxNum={50}
        defaultValue={remark}
        onChangeText={(remark) => screen.setState({ remark })}
      />
      <BillAttachmentUploader
        ref={screen.part('files')}
        title={`附件 (${fileCount}/50)`}
        documents={documents}
        getFileCount={setFileCount}
        onExpanded={onExpanded}
      />
      <FutureDateWheelPicker ref={days} selectDate={(date) => screen.setState({ date })} />
    </>
  )
}
