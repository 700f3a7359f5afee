/*
 * Draws and submits the form of a seal request, whether new or saved; a StampFormKind supplies
 * what differs. The kind's start makes the first state, the rows write their changes back through
 * screen.setState, and the seal menu returns its choice the same way. On submit the checks run
 * over that state, and only when they pass is the kind's send dispatched.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { AttachmentUploader } from '@/attachment/AttachmentUploader'
import { card } from '@/component/base/card'
import { WideButton } from '@/component/base/WideButton'
import { useEndInSight } from '@/component/list/useEndInSight'
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { DayRow } from '@/component/wheel/DayRow'
import { ApprovalRow } from '@/page/approval/form/ApprovalRow'
import type { ApprovedForm, ApprovedFormParts } from '@/page/approval/form/approvedForm'
import { FiledPopup } from '@/page/approval/form/FiledPopup'
import { ProjectRows } from '@/page/payment/form/ProjectRows'
import { confirmLeave, useOnce, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { Attachment } from '@/service/endpoints/fileApi'
import type { Thunk } from '@/store/createAppStore'
import { stampChecks } from './stamp'
import type { StampFormState } from './stamp'
import { StampTypeMenu } from './StampTypeMenu'
import type { StampTypeMenuHandle } from './StampTypeMenu'

/** Where a new request and a saved one differ. */
export interface StampFormKind<Params> {
  title: string
  /**
   * Turns the route params into the first state; useScreen gets it together with opened.
   */
  start(params: Params): StampFormState
  opened?(screen: ApprovedForm<StampFormState, Params>): void
  /** Said to somebody who has chosen no seal. */
  noSeal: string
  /**
   * Goes to the usage row as maxNum; a kind that leaves it out sets no number there.
   */
  usageLimit?: number
  /**
   * Makes the thunk that files the request. It gets the whole screen, not just the state, and is
   * called only after the checks have passed.
   */
  send(screen: ApprovedForm<StampFormState, Params>): Thunk
}

interface StampFormProps<Params> {
  /**
   * Handed in by the page around the form; documents are the attachments with which the uploader
   * starts.
   */
  kind: StampFormKind<Params>
  documents?: readonly Attachment[] | null
}

/** The form that asks for the company's seals. */
export function StampForm<Params>({ kind, documents }: StampFormProps<Params>) {
  const [state, screen] = useScreen<StampFormState, Params, ApprovedFormParts>(kind.start, kind.opened)
  const { seals, needTime, usage, association, remark } = state
  // The menu keeps its own ticks while it is open, so the form gives it the current seals with
  // each show.
  const sealMenu = useRef<StampTypeMenuHandle>(null)
  // The page takes the scroller, and the uploader calls bringEnd when it expands, as it stands
  // last on the form.
  const { scroller, bringEnd } = useEndInSight()
  const submit = useOnce(async () => {
    // Reads screen.state at the press, not the values taken at render. With no seal chosen the
    // first check is [true, kind.noSeal], and nothing is sent. Awaiting the dispatch keeps the
    // promise given to useOnce open until the filing has ended.
    if (passes(stampChecks(screen.state, kind.noSeal))) await screen.dispatch(kind.send(screen))
  })
  return (
    <Page
      title={kind.title}
      scrolls
      scroller={scroller}
      back={() => confirmLeave(screen.navigation.goBack)}
      bottom={<WideButton title="确认提交" onPress={submit} />}
    >
      <View style={[styles.block, styles.first]}>
        <FormRow
          name="印章类型"
          isRequest
          isArrow
          value={seals.join('、')}
          edit={() => sealMenu.current?.show(seals)}
        />
        <DayRow name="需用时间" day={needTime} choose={(needTime) => screen.setState({ needTime })} />
        <TextInputRow
          name="盖章用途"
          isRequest
          words
          placeHolder="请输入"
          maxNum={kind.usageLimit}
          defaultValue={usage}
          onChangeText={(usage) => screen.setState({ usage })}
        />
        <TextInputRow
          name="办理单位名称"
          words
          placeHolder="请输入"
          defaultValue={association}
          onChangeText={(association) => screen.setState({ association })}
        />
      </View>
      <View style={styles.block}>
        <ProjectRows screen={screen} />
        <ApprovalRow screen={screen} type={Constants.Progress_STAMP} menu />
        <TextAreaRow
          name="备注"
          placeHolder={Constants.Remark_Placeholder}
          maxNum={50}
          defaultValue={remark}
          onChangeText={(remark) => screen.setState({ remark })}
        />
      </View>
      <View style={styles.block}>
        <AttachmentUploader ref={screen.part('files')} documents={documents} onExpanded={bringEnd} />
      </View>

      <StampTypeMenu ref={sealMenu} selectStampType={(seals) => screen.setState({ seals })} />
      <FiledPopup screen={screen} />
    </Page>
  )
}

const styles = StyleSheet.create({
  block: { ...card, marginTop: 5, borderRadius: 5, overflow: 'hidden' },
  first: { marginTop: 10 },
})
