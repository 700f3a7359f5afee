import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import type { Screen } from '@/screen/useScreen'
import type { FiledParts } from './FiledPopup'

/** What the form of a document that needs an approval binds. */
export interface ApprovedFormParts extends FiledParts {
  files: AttachmentUploaderHandle
}

/** The handle of such a form, for its page and its actions alike. */
export type ApprovedForm<State extends object, Params = unknown> = Screen<State, Params> & ApprovedFormParts
