/*
 * Loads an invoice by the id in the route and shows it in two tabs, one with its facts and one
 * with its attached files. Codes for property, type and state are turned into text on the way to
 * the rows, and both dates pass through one helper.
 */
import { ScrollView } from 'react-native'
import { FileNameList } from '@/attachment/FileNameList'
import { LoadedPage } from '@/component/page/LoadedPage'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { codeText } from '@/service/codeText'
import { toThousands } from '@/service/money'
import { runStateText } from '@/service/status/approval'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import type { ApprovalRoutes } from '../routes'

/** This page alone calls what goes out so. */
const property = codeText({ IN: '进项', OUT: '出项' })
/**
 * Keeps the billing date and the entry date in the same form, down to the day. Null and undefined
 * are let in because the reply may lack either.
 */
const day = (time: number | null | undefined) => Tool.getDate(time, 'yyyy-MM-dd')

/** An invoice of the company, to be approved. */
export function InvoiceBudgetDetail() {
  // Just the route's parameters are used; the empty object means that the screen has no state of
  // its own.
  const [, { params }] = useScreen<object, ApprovalRoutes['InvoiceBudgetDetail']>({})
  // The tax rate is tested for truth before the sign is added: 13 becomes "13%", while 0, null or
  // undefined give an empty text instead of "0%" or "undefined%". The invoice itself is read
  // without guards, so the rows count on `LoadedPage` calling this function with a reply in hand.
  return (
    <LoadedPage title="发票详情" load={() => Api.invoiceBudgetDetail(undefined, params.invoiceBudgetId)}>
      {(invoice) => (
        <SwipeTabs
          tabs={[
            [
              '发票信息',
              // Nothing in it takes the focus: the keyboard scrolls it by itself.
              <ScrollView key="info" tabIndex={0}>
                <FormRow name="发票号码" value={invoice.number} />
                <FormRow name="发票代码" value={invoice.code} />
                <FormRow name="发票性质" value={property(invoice.property)} />
                <FormRow name="发票类型" value={StatusTool.getInvoiceType(invoice.type)} />
                <WrapFormRow name="购买方" value={invoice.buyer} />
                <WrapFormRow name="销售方" value={invoice.seller} />
                <FormRow name="开票日期" value={day(invoice.billingDate)} />
                <FormRow name="价税合计（元）" value={toThousands(invoice.total)} />
                <FormRow name="税率" value={invoice.taxRate ? `${invoice.taxRate}%` : ''} />
                <FormRow name="税额（元）" value={toThousands(invoice.taxAmount)} />
                <FormRow name="金额（元）" value={toThousands(invoice.amount)} />
                <FormRow name="所属项目" value={invoice.proj} />
                <FormRow name="所属合同" value={invoice.contr} />
                <FormRow name="录入人" value={invoice.creator} />
                <FormRow name="录入时间" value={day(invoice.createTime)} />
                <FormRow name="备注" value={invoice.remark} />
                <FormRow name="审批状态" value={runStateText(invoice.status)} />
              </ScrollView>,
            ],
            ['附件', <FileNameList key="files" fileArray={invoice.documents} />],
          ]}
        />
      )}
    </LoadedPage>
  )
}
