/*
 * Records money collected outside of contracts and shows how far its collection has come. The
 * three POST routes share creates, which checks the form, stamps the creator and hands the result
 * to collect. Their flag usePay decides whether the gain gets a closing time. The state isn't read
 * from the row but worked out by withState whenever a gain is shown.
 */
import type { Call } from '../caller'
import { accountingSets } from '../data/accountingSets'
import { codeEnds, codeOf, collect, collectionState, servePayer } from '../data/collecting'
import { keepContact } from '../data/contacts'
import { namedLinks } from '../data/entryLinks'
import type { Gain } from '../data/gains'
import { gains } from '../data/gains'
import { mayOpen, privateDetails } from '../data/readers'
import { pickFields, relationFields } from '../forms'
import { now } from '../memory'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, pages } from '../routes'
import { takenOf } from '../taken'

type Sent = Omit<Gain, 'id' | 'amount' | 'usePay'> & { amount: string; saveToContact?: boolean; saveContact?: boolean }

/**
 * documents and closeTime are taken out of the answer, but collectionState needs closeTime, so it
 * is put back for that call alone. The stored verifiedAmount is replaced by the used part from
 * takenOf.
 */
const withState = ({ documents: _, closeTime: __, ...gain }: Gain, { company }: Call) => ({
  ...gain,
  status: 'ACCEPT',
  dealStatus: collectionState(company, { ...gain, closeTime: __ }),
  verifiedAmount: takenOf(company, gain, gain.verifiedAmount).used,
})

/**
 * What a client may set. Amount, usePay and the creator are missing here because creates fills
 * them in itself.
 */
const kept = [
  'title',
  'feeId',
  'dataSetId',
  'client',
  'clientId',
  ...relationFields,
  'verifiable',
  'remark',
  'documents',
] as const

const creates = (usePay: boolean) => (call: Call<Sent>) => {
  // saveContact wins whenever it is sent, even as false. The other spelling counts only in its
  // absence.
  const { saveToContact, saveContact = saveToContact } = call.body
  const sent = pickFields(call.body, kept)
  const form = { ...sent, ...namedLinks(call, sent) }
  const amount = Number(call.body.amount)
  // Written as a negation so that NaN fails too: "abc", "0" and "-5" are refused, "12.5" passes.
  if (!(amount > 0)) refuse('金额必须大于0')
  if (!form.client?.trim()) refuse('请输入付款方名称')
  accountingSets.get(call.company, form.dataSetId)
  // Comes after the checks of amount and payer, so a form refused by them leaves no contact
  // behind.
  if (saveContact) keepContact(call.company, form.client)
  const filed = { creator: call.user.name, creatorId: call.user.id, createTime: now() }
  // With usePay false the last spread adds nothing, and the gain has no closeTime.
  return collect(call, gains, { ...form, ...filed, amount, usePay, ...(usePay && { closeTime: codeEnds() }) })
}

/** Money that the company collects outside of contracts. */
export const collecting: Area = {
  name: 'gains',
  routes: [
    pages('/v1/scattered/gain', gains, { where: mayOpen, show: withState }),
    privateDetails('/v1/scattered/:id', gains, (gain, call) => ({
      dealing: withState(gain, call),
      documents: gain.documents,
      dataSet: accountingSets.find(call.company, gain.dataSetId)?.name,
    })),
    privateDetails('/v1/scattered/gain/:id', gains, (gain, call) => codeOf(call, gain)),
    answers('POST', '/v1/scattered/gain', creates(true)),
    answers('POST', '/v1/scattered/gain/verifi/online', creates(true)),
    answers('POST', '/v1/scattered/gain/verifi/manual', creates(false)),
  ],
  outside: servePayer,
}
