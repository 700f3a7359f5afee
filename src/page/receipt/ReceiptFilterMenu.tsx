/*
 * Fixes the option groups of the general FilterMenu to the state and the origin of an invoice. The
 * caller supplies the ref and receives the selection through searchResult.
 */
import type { ComponentProps } from 'react'
import { FilterMenu } from '@/component/filter/FilterMenu'
import { Constants } from '@/service/Constants/Constants'

/**
 * These keys are also the names under which MineReceipt reads the selection; it sends status on as
 * queryStatus, so renaming one means changing both places.
 */
type Key = 'status' | 'source'
/**
 * Naming FilterMenu with Key lets the compiler check the group keys below.
 */
type Props = ComponentProps<typeof FilterMenu<Key>>

const groups: Props['groups'] = [
  {
    title: '状态',
    key: 'status' as const,
    options: [
      { name: '全部', value: '' },
      { name: '可用', value: 'ABLE' },
      { name: '不可用', value: 'UNABLE' },
    ],
  },
  {
    title: '导入方式',
    key: 'source' as const,
    options: [
      { name: '智能录入', value: Constants.Invoice_Source_DISTINGUISH },
      { name: '手动录入', value: Constants.Invoice_Source_MANUAL },
      { name: '微信导入', value: Constants.Invoice_Source_WECHAT },
      { name: '支付宝导入', value: Constants.Invoice_Source_ALIPAY },
      { name: '开票申请', value: Constants.Invoice_Source_FINANCE },
      { name: '其他途径导入', value: Constants.Invoice_Source_OTHER },
    ],
  },
]

/** Narrows the invoice folder. */
export const ReceiptFilterMenu = (props: Pick<Props, 'ref' | 'searchResult'>) => (
  <FilterMenu<Key> {...props} groups={groups} height={450} />
)
