import type { Call } from '../caller'
import type { Company } from '../companies'
import type { InvoiceFace } from '../data/invoiceFaces'
import { invoiceFaces } from '../data/invoiceFaces'
import { pick } from '../demo'
import { keep } from '../files'
import type { Area } from '../routes'
import { answers } from '../routes'

/**
 * Reads nothing. The size of a picture tells what it is taken for: a large one shows three invoices, a small one none.
 */
function facesOn(company: Company, { length }: string): InvoiceFace[] {
  const faces = invoiceFaces(company)
  if (length < 15_000) return []
  return length > 130_000 ? faces.slice(0, 3) : [pick(faces, Math.floor(length / 20_000))]
}

function read(call: Call<{ base64?: string }>) {
  const { base64: data = '' } = call.body
  const { resource, name: filename } = keep(call, 'company', { data, originalFilename: '发票.png' })
  return { faces: facesOn(call.company, data), resource: { resource, filename } }
}

/** The older model keeps the day of a journey apart from that of an invoice. */
function toReceipt({ billDate, ...face }: InvoiceFace) {
  const day = ['TAXI', 'TRAIN', 'AIR'].includes(face.type) ? 'useDate' : 'billingDate'
  return { documents: [], items: [], ...face, [day]: billDate }
}

const none = '未识别到发票信息'

export const recognition: Area = {
  name: 'recognition',
  routes: [
    {
      ...answers('POST', '/ocr/finance/v2', (call: Call<object>) => {
        const { faces, resource } = read(call)
        return faces.map((invoice) => ({ invoice: { items: [], ...invoice }, resource }))
      }),
      none,
    },
    {
      ...answers('POST', '/ocr/finance', (call: Call<object>) => {
        const { faces, resource } = read(call)
        return faces.map((face) => ({ receipt: toReceipt(face), resource }))
      }),
      none,
    },
    answers('POST', '/ocr/vat', (call: Call<object>) => {
      const [face] = read(call).faces
      return { receipt: face ? toReceipt(face) : null }
    }),
  ],
}
