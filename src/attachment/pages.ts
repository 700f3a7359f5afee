export {
  NewUploadFile,
  EditPayUploadFile,
  NewContractUploadFile,
  EditUploadFile,
  EidtContractUploadFile,
  UploadFile,
} from './uploadPages'
export { DocumentFileViewer } from './DocumentFileViewer'
export { DocumentFileList } from './DocumentFileList'
export { OfficeWebView } from './OfficeWebView'
export { AndroidOfficeFileDetail } from './AndroidOfficeFileDetail'
