/** What every page takes, by the name of its route: each area adds its own in its `routes.ts`. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RouteParams {}

/** Pages that are not built yet: each opens a plain page with its name, and takes any record as long as no area says more. */
export const plannedPages = [
  // payment

  // writeoff

  // document

  // invoicemanage

  // contract

  // project

  // report

  // employee

  // contact

  // notebook

  // mine

  // message
] as const

export type PlannedPage = (typeof plannedPages)[number]
export type RouteName = keyof RouteParams | PlannedPage
