import { statusOptions } from '@/page/approval/list/approvalSearch'
import { useScreen } from '@/screen/useScreen'
import type { BillListRow } from '@/service/endpoints/tradeApi'
import type { DocumentRoutes } from '../routes'
import { getCompanyBillPage, getMineBillPage } from './BillListActions'
import { BillRow } from './BillRow'
import { NarrowedList } from './NarrowedList'

const common = {
  groups: [{ title: '状态', key: 'status', options: [{ name: '全部', value: '' }, ...statusOptions] }],
  reloadOn: ['Notify_Refresh_Billing_List'],
} as const

/** The documents that the user filed. Invoices can be written off against one of them. */
export function MineBillList() {
  const [, { params, navigation }] = useScreen<object, NonNullable<DocumentRoutes['MineBillList']>>({})
  // They change while the list is open: whoever has written off returns to all documents.
  const { isWriteOff = false, invoices = [] } = params
  return (
    <NarrowedList<BillListRow>
      key={isWriteOff ? 'for a write-off' : 'all'}
      title="我的单据"
      routeName="MineBillList"
      {...common}
      load={(page, held, query, list) => getMineBillPage(page, held, query, list, isWriteOff)}
      renderItem={(row, refreshList) => (
        <BillRow
          itemData={row}
          onPress={() => navigation.push('BillDetailPage', { id: row.id, refreshList, isWriteOff, invoices })}
        />
      )}
    />
  )
}

/** All documents of the company. */
export function CompanyBillList() {
  const [, { navigation }] = useScreen({})
  return (
    <NarrowedList<BillListRow>
      title="单据管理"
      routeName="CompanyBillList"
      {...common}
      load={getCompanyBillPage}
      renderItem={(row, refreshList) => (
        <BillRow itemData={row} onPress={() => navigation.push('BillDetailPage', { id: row.id, refreshList })} />
      )}
    />
  )
}
