export { BillDetailPage } from './BillDetailPage'
