import { FoldSection } from '@/component/fold/FoldSection'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'

interface InvoicePartyProps {
  party: 'seller' | 'buyer'
  data: ReceiptData
  change: (patch: Partial<ReceiptData>) => void
}

/** The seller or the buyer on a VAT invoice. */
export function InvoiceParty({ party, data, change }: InvoicePartyProps) {
  const title = party === 'seller' ? '销售方' : '购买方'
  const input = (name: string, field: `${typeof party}${'' | 'Tin' | 'Extra' | 'Account'}`, placeHolder: string) => ({
    ...{ name, placeHolder, isRequest: true, defaultValue: data[field] },
    onChangeText: (text: string) => change({ [field]: text }),
  })
  return (
    <FoldSection title={title} expanded>
      <TextInputRow {...input('名称', party, `请输入${title}全称`)} />
      <TextInputRow {...input('税号', `${party}Tin`, `请输入请输入${title}税号`)} maxNum={30} />
      {data.type === Constants.Invoice_Type_DEDICATED && (
        <>
          <TextAreaRow {...input('地址、电话', `${party}Extra`, '地址与电话之间请用空格隔开')} />
          <TextAreaRow {...input('开户行及账号', `${party}Account`, '开户行与账号之间请用空格隔开')} />
        </>
      )}
    </FoldSection>
  )
}
