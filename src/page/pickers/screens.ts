export const screens = {
  NavWebView: () => import('@/component/NavWebView'),
  TestComponent: () => import('./TestComponent'),
}
