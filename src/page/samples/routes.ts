/** The developers' page with every widget; nothing leads there. */
export interface SampleRoutes {
  TestComponent: undefined
}

declare module '@/service/routes' {
  interface RouteParams extends SampleRoutes {}
}
