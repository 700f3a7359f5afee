/**
 * Maps each route name to a function that imports its module only when called; the upload routes
 * share one module, which exports a component under each name.
 */
export const screens = {
  NewUploadFile: () => import('./uploadPages'),
  EditPayUploadFile: () => import('./uploadPages'),
  NewContractUploadFile: () => import('./uploadPages'),
  EditUploadFile: () => import('./uploadPages'),
  EidtContractUploadFile: () => import('./uploadPages'),
  UploadFile: () => import('./uploadPages'),
  DocumentFileViewer: () => import('./DocumentFileViewer'),
  DocumentFileList: () => import('./DocumentFileList'),
  OfficeWebView: () => import('./OfficeWebView'),
  AndroidOfficeFileDetail: () => import('./AndroidOfficeFileDetail'),
}
