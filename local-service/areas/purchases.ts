/*
 * Handles requests for the company to buy materials, from form to approval. `check` turns a sent
 * form into the kept shape and works out the amount from the items; `filePurchase` then receives
 * the stored purchase and the chosen approvers. Reads add the state of approval and order, found
 * by the purchase's id. Purchase plans are only read here.
 */
import type { Call } from '../caller'
import type { Company } from '../companies'
import { accountingSets } from '../data/accountingSets'
import { namedLinks } from '../data/entryLinks'
import { purchasePlans } from '../data/purchasePlans'
import type { Purchase, PurchaseItem } from '../data/purchases'
import { filePurchase, purchases } from '../data/purchases'
import { privateDetails } from '../data/readers'
import { newId, now } from '../memory'
import { dealStatusOf, orderOf } from '../orders'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { acts, answers, newestFirst, reads } from '../routes'
import type { Choice } from '../runs'
import { approvalOf, audited, isReturned, removeRuns, runOf } from '../runs'
import { takenOf } from '../taken'

/** The purchase with the state of its approval and of its order. */
function withState(company: Company, { items: _, documents: __, ...purchase }: Purchase) {
  // Items and documents are dropped, so callers that want them add them from the record.
  return {
    ...purchase,
    status: approvalOf(company, purchase),
    overlimit: runOf(company, purchase.id)?.overlimit ?? false,
    dealStatus: dealStatusOf(orderOf(company, purchase.id)) ?? '',
    verifiedAmount: takenOf(company, purchase, purchase.verifiedAmount).used,
  }
}

function ownPurchases({ company, user, query }: Call) {
  const own = purchases.rows(company).filter(({ creatorId }) => creatorId === user.id)
  // `name` is the specification of the first item, and `total` counts the item lines; it is not a
  // sum of money.
  return newestFirst(own, query, (purchase) => ({
    ...withState(company, purchase),
    name: purchase.items[0]?.specification,
    total: purchase.items.length,
  }))
}

/**
 * A document may come without an id when it is new; `check` gives it one.
 */
type Sent = Omit<Purchase, 'documents'> & { documents: { id?: number }[]; audit?: Partial<Choice> }

/**
 * Cuts to whole cents, never rounding up: 3 at 0.335 make 1.005 and count as 1.00. The small
 * addition makes up for binary fractions: 1.15 * 100 gives 114.99999999999999, which would be cut
 * to 1.14 without it.
 */
const costOf = (items: readonly PurchaseItem[]) =>
  Math.floor(items.reduce((sum, { quantity, price }) => sum + Number(quantity) * Number(price), 0) * 100 + 1e-6) / 100

/** A form as it is kept, if the money may be asked for. */
function check(call: Call<Sent>) {
  const { body } = call
  const { title, items = [], dataSetId, client, clientId, tradeType, clientAccount, useDate, remark } = body
  // Worked out from the items, so an amount in the body has no effect.
  const amount = costOf(items)
  if (!items.length) refuse('请填写物资信息')
  // Written this way round so that NaN, from a quantity or price that is no number, is refused as
  // well.
  if (!(amount > 0)) refuse('金额必须大于0')
  if (tradeType !== 'CASH' && !clientAccount) refuse('请填写收款账号')
  const { clientBank, clientBranch, province, city, projId, part, verifiable } = body
  // Names each kept field, so others in the body are ignored. `projId` turns into an empty text
  // when no project is chosen, and the project's name comes from `namedLinks`, not from the form.
  return {
    title,
    items,
    amount,
    dataSetId,
    client,
    clientId,
    tradeType,
    clientAccount,
    clientBank,
    clientBranch,
    province,
    city,
    proj: namedLinks(call, body).proj,
    projId: projId || ('' as const),
    part,
    useDate,
    remark,
    verifiable,
    documents: body.documents.map((file) => ({ ...file, id: file.id ?? newId() })),
  }
}

function create(call: Call<Sent>) {
  const { company, user, body } = call
  const filed = { creator: user.name, creatorId: user.id, createTime: now() }
  // The form is checked before `add`, so a refusal stores nothing.
  filePurchase(call, purchases.add(company, { ...check(call), ...filed }), body.audit)
}

function change(call: Call<Sent>) {
  const { company, user, body } = call
  const purchase = purchases.get(company, body.id)
  if (purchase.creatorId !== user.id) refuse('只有申请人可以修改')
  if (!isReturned(runOf(company, purchase.id))) refuse('只有已驳回或已撤回的单据可以修改')
  // `Object.assign` returns the same stored purchase, now with the new form. The creator and the
  // creation time stay, as `check` returns neither.
  filePurchase(call, Object.assign(purchase, check(call)), body.audit)
}

/** Materials that people ask the company to pay for. */
export const purchasing: Area = {
  name: 'purchases',
  routes: [
    reads('/v1/purchase', ownPurchases),
    privateDetails('/v1/purchase/:id/audit', purchases, (record, { company }) => ({
      purchase: withState(company, record),
      items: record.items,
      dataSet: accountingSets.find(company, record.dataSetId)?.name,
      ...audited(company, record),
    })),
    privateDetails('/v1/purchase/plan/:id', purchasePlans, (record, { company }) => {
      // Items and documents go beside the plan instead of inside it, and its status is looked up
      // from the approval.
      const { documents, items, ...plan } = record
      return { plan: { ...plan, status: approvalOf(company, record) }, items, documents }
    }),
    answers('POST', '/v1/purchase', create),
    answers('PUT', '/v1/purchase/v2', change),
    acts('DELETE', '/v1/purchase/:id', purchases, (purchase, { company, user }) => {
      if (purchase.creatorId !== user.id) refuse('只有申请人可以删除')
      // An order refers to its purchase by id, so a purchase with one can't go. Its runs are
      // removed after it, or they would be left without a document.
      if (orderOf(company, purchase.id)) refuse('单据已生成订单，不能删除')
      purchases.remove(company, purchase.id)
      removeRuns(company, purchase.id)
    }),
  ],
}
