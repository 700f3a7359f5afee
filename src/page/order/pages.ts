export { OrderCenterList } from './OrderCenterList'
export { OrderPayEntryList } from './OrderPayEntryList'
export { SearchResultList } from './SearchResultList'
