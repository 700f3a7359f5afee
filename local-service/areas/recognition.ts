import type { Call } from '../caller'
import type { InvoiceFace } from '../data/invoiceFaces'
import { invoiceFaces } from '../data/invoiceFaces'
import { many, pick } from '../demo'
import { keep } from '../files'
import type { Area } from '../routes'
import { answers } from '../routes'

/** How many invoices lie on one picture, by the size of the picture. */
const counts = [1, 3, 1, 0, 1]

/** Reads nothing: the size of the picture decides which samples it is taken for. */
function read(call: Call<{ base64?: string }>) {
  const { base64: data = '' } = call.body
  const { resource, name: filename } = keep(call, 'company', { data, originalFilename: '发票.png' })
  const faces = many(pick(counts, data.length / 4), (index) => pick(invoiceFaces(call.company), data.length + index))
  return { faces, resource: { resource, filename } }
}

const percent = <Taxed extends { taxRate?: number }>({ taxRate, ...rest }: Taxed) =>
  ({ ...rest, ...(taxRate && { taxRate: Math.round(taxRate * 10_000) / 100 }) }) as Taxed

/** Clients read tax rates as percentages, on the goods lines too. */
const inPercent = ({ items = [], ...face }: InvoiceFace) => ({ ...percent(face), items: items.map(percent) })

/** The older model keeps the day of a journey apart from that of an invoice. */
function toReceipt({ billDate, ...face }: InvoiceFace) {
  const day = ['TAXI', 'TRAIN', 'AIR'].includes(face.type) ? 'useDate' : 'billingDate'
  return { documents: [], ...inPercent(face), [day]: billDate }
}

export const recognition: Area = {
  name: 'recognition',
  routes: [
    answers('POST', '/ocr/finance/v2', (call: Call<object>) => {
      const { faces, resource } = read(call)
      return faces.map((invoice) => ({ invoice: inPercent(invoice), resource }))
    }),
    answers('POST', '/ocr/finance', (call: Call<object>) => {
      const { faces, resource } = read(call)
      return faces.map((face) => ({ receipt: toReceipt(face), resource }))
    }),
    answers('POST', '/ocr/vat', (call: Call<object>) => {
      const [face] = read(call).faces
      return { receipt: face ? toReceipt(face) : null }
    }),
  ],
}
