/** What every page takes, by the name of its route: each area adds its own in its `routes.ts`. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RouteParams {}

export type RouteName = keyof RouteParams
