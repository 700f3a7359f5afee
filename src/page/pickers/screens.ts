/**
 * Maps route names to functions that import a page's module when called, so that reading this
 * table does not itself load the pages.
 */
export const screens = {
  NavWebView: () => import('@/component/NavWebView'),
  TestComponent: () => import('./TestComponent'),
  SelectProgress: () => import('./SelectProgress'),
  SelectCopyPerson: () => import('./SelectCopyPerson'),
  SearchContact: () => import('./SearchContact'),
  SearchProject: () => import('./SearchProject'),
  ProjectSearchView: () => import('./ProjectSearchView'),
  SearchContract: () => import('./SearchContract'),
  ContractSearchView: () => import('./ContractSearchView'),
  SearchSubBank: () => import('./SearchSubBank'),
}
