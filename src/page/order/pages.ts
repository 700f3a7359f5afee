export { SearchResultList } from './SearchResultList'
