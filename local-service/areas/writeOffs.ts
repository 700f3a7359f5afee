import { writeOffs } from '../data/writeOffs'
import type { Area } from '../routes'
import { details } from '../routes'
import { audited } from '../runs'

export const writingOff: Area = {
  name: 'writeOffs',
  routes: [
    details('/v1/verfication/:id/audit', writeOffs, (writeOff, { company }) => {
      const { documents: _, receiptId, ...sheet } = writeOff
      return { sheet, receipt: { id: receiptId }, ...audited(company, writeOff) }
    }),
  ],
}
