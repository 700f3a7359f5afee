import type { Call } from '../caller'
import type { InvoiceFace } from '../data/invoiceFaces'
import { invoiceFaces } from '../data/invoiceFaces'
import { pick } from '../demo'
import { keep } from '../files'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers } from '../routes'

/** Reads nothing: the size of the picture decides which sample it is taken for. */
function read(call: Call<{ base64?: string }>) {
  const { base64: data = '' } = call.body
  const { resource, name: filename } = keep(call, 'company', { data, originalFilename: '发票.png' })
  return { face: pick(invoiceFaces(call.company), data.length), resource: { resource, filename } }
}

/** The older model keeps the day of a journey apart from that of an invoice. */
function toReceipt({ billDate, ...face }: InvoiceFace) {
  const day = ['TAXI', 'TRAIN', 'AIR'].includes(face.type) ? 'useDate' : 'billingDate'
  return { items: [], documents: [], ...face, [day]: billDate }
}

export const recognition: Area = {
  name: 'recognition',
  routes: [
    answers('POST', '/ocr/finance/v2', (call: Call<object>) => {
      const { face, resource } = read(call)
      return [{ invoice: face, resource }]
    }),
    answers('POST', '/ocr/finance', (call: Call<object>) => {
      const { face, resource } = read(call)
      return [{ receipt: toReceipt(face), resource }]
    }),
    answers('POST', '/v1/invoice/valid/batch', ({ body }: Call<object[]>) =>
      Array.isArray(body) ? body.map((invoice) => ({ ...invoice, validMsg: '' })) : refuse('请求有误'),
    ),
  ],
}
