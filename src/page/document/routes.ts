/** The parameters of this area's pages. */
export interface DocumentRoutes {
  BillDetailPage: {
    /** The document, or its order when an order was what the user tapped. */
    id: number
    /** The page that opened this one: some are about the order of the document. */
    routeName?: string
    /** The kind of notification that opened the page. */
    pushType?: string
    /** Invoices are written off against the document: nothing is decided. */
    isWriteOff?: boolean
    /** Loads the page that opened this one anew, once the document was edited. */
    refreshList?: () => void
  }
}

declare module '@/service/routes' {
  interface RouteParams extends DocumentRoutes {}
}
