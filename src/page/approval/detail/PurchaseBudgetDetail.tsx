/*
 * Loads a purchase budget by the id in the route and spreads it over three tabs: general facts,
 * the items to buy and the attached files. A press on an item opens its own page with the data
 * already loaded.
 */
import { ScrollView } from 'react-native'
import { FileNameList } from '@/attachment/FileNameList'
import { LoadedPage } from '@/component/page/LoadedPage'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { toThousands } from '@/service/money'
import { runStateText } from '@/service/status/approval'
import type { ApprovalRoutes } from '../routes'

/** What a project is to buy. */
export function PurchaseBudgetDetail() {
  // `navigation` is needed besides the parameters, for the way from an item to its page.
  const [, { params, navigation }] = useScreen<object, ApprovalRoutes['PurchaseBudgetDetail']>({})
  // Quantity and unit are joined without a space: 12 and "个" give "12个". `??` keeps a quantity of
  // 0 visible and drops only null or undefined. Items are keyed by their place in the list, and a
  // missing list leaves the tab empty.
  return (
    <LoadedPage title="采购预算详情" load={() => Api.purchaseBudgetDetail(undefined, params.purchaseBudgetId)}>
      {({ plan, items, documents }) => (
        <SwipeTabs
          tabs={[
            [
              '基本信息',
              // Nothing in it takes the focus: the keyboard scrolls it by itself.
              <ScrollView key="info" tabIndex={0}>
                <FormRow name="所属项目" value={plan?.proj} />
                <FormRow name="所属项目组" value={plan?.org} />
                <FormRow name="发起人" value={plan?.creator} />
                <FormRow name="金额（元）" value={toThousands(plan?.totalPrice)} />
                <FormRow name="审批状态" value={runStateText(plan?.status)} />
              </ScrollView>,
            ],
            [
              '物资列表',
              <ScrollView key="items">
                {items?.map((item, index) => (
                  <FormRow
                    key={index}
                    name={item.specification}
                    value={`${item.quantity ?? ''}${item.unit ?? ''}`}
                    isArrow
                    edit={() => navigation.push('ProductItemDetail', { productItemData: item })}
                  />
                ))}
              </ScrollView>,
            ],
            ['附件', <FileNameList key="files" fileArray={documents} />],
          ]}
        />
      )}
    </LoadedPage>
  )
}
