/*
 * Sets up one shared upload page for several routes. Each set of props turns the route's
 * parameters into the page's list on opening and turns that list back into the form's callback
 * arguments on leaving.
 */
import { Constants } from '@/service/Constants/Constants'
import type { FileRecord, UploadItem } from './files'
import type { BatchUploadParams, EditUploadParams, UploadParams } from './routes'
import { emptyList } from './uploadList'
import { UploadPage } from './UploadPage'
import type { UploadPageProps } from './UploadPage'

const recordsOf = (items: readonly UploadItem[]) => items.map(({ response }) => response)
const itemsOf = (records: FileRecord[]) => records.map((response) => ({ response }))

/**
 * Additions and removals are tracked in the list here too, but the form gets only the files that
 * remain.
 */
const newFiles: UploadPageProps<UploadParams> = {
  start: ({ hasUpLoadFiles }) => ({ ...emptyList, files: hasUpLoadFiles }),
  handBack: ({ files }, { getHasUploadFiles }) => getHasUploadFiles([...files]),
}
/**
 * Earlier changes go in and come out again, so they add up over several visits. The wrappers are
 * new each time, yet a removal still finds its added file, because it compares storage keys.
 */
const changedFiles: UploadPageProps<EditUploadParams> = {
  start: ({ hasUpLoadFiles, addFile, deleteFile }) => ({
    files: hasUpLoadFiles,
    added: itemsOf(addFile),
    deleted: itemsOf(deleteFile),
  }),
  handBack: ({ files, added, deleted }, { getHasUploadFiles }) =>
    getHasUploadFiles([...files], recordsOf(added), recordsOf(deleted)),
}
/**
 * Files and pictures are paired by index. Both lists are handed back from the same items, so their
 * places agree as long as each file has its picture.
 */
const batches: UploadPageProps<BatchUploadParams> = {
  start: ({ hasUpLoadFiles, base64Files }) => ({
    ...emptyList,
    files: hasUpLoadFiles.map((response, index) => ({ base64: base64Files[index], response })),
  }),
  handBack: ({ files }, { getHasUploadFiles }) =>
    getHasUploadFiles(
      recordsOf(files),
      files.flatMap(({ base64 }) => base64 ?? []),
    ),
  together: true,
}

export const NewUploadFile = () => <UploadPage {...newFiles} />
export const EditPayUploadFile = () => <UploadPage {...newFiles} />
/**
 * Pages without this text fall back to the default one of the upload functions.
 */
export const NewContractUploadFile = () => <UploadPage {...newFiles} fault={Constants.No_net} />
export const EditUploadFile = () => <UploadPage {...changedFiles} />
export const EidtContractUploadFile = () => <UploadPage {...changedFiles} fault={Constants.No_net} />
export const UploadFile = () => <UploadPage {...batches} fault={Constants.No_net} />
