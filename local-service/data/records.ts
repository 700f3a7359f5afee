/*
 * Looks up, by the kind of a demo document, how to keep the record behind it: the filing is turned
 * into a record of that kind and added to the matching collection. The table is partial and keyed
 * by plain strings, so a kind without an entry gives `undefined`, which a caller has to expect.
 */
import type { Company } from '../companies'
import { billOf, bills } from './bills'
import { claimOf, claims } from './claims'
import { balanceOf, contractBalances } from './contractBalances'
import { contracts } from './contracts'
import type { Filing } from './filings'
import { officeRequestOf, officeRequests } from './officeRequests'
import { purchasePlanOf, purchasePlans } from './purchasePlans'
import { purchaseOf, purchases } from './purchases'
import { receiptOf, receipts } from './receipts'
import { sealOf, seals } from './seals'
import { writeOffOf, writeOffs } from './writeOffs'

/** The contract that a demo document is about: both begin with the name of its category. */
export const contractAbout = (company: Company, subject: string) =>
  contracts.rows(company).find(({ label }) => label && subject.startsWith(label))

/** Keeps the record that a demo document stands for in the collection of its kind. */
export const keepRecord: Partial<Record<string, (company: Company, filing: Filing) => void>> = {
  bill: (company, filing) => bills.add(company, billOf(company, filing, 'SUB_CONTR')),
  stamp: (company, filing) => seals.add(company, sealOf(filing)),
  claim: (company, filing) => claims.add(company, claimOf(company, filing)),
  // No line count is passed, so the purchase gets two lines: the goods and their transport.
  purchase: (company, filing) => purchases.add(company, purchaseOf(filing)),
  purchasePlan: (company, filing) => purchasePlans.add(company, purchasePlanOf(filing)),
  receipt: (company, filing) => receipts.add(company, receiptOf(company, filing)),
  writeOff: (company, filing) => writeOffs.add(company, writeOffOf(filing)),
  office: (company, filing) => officeRequests.add(company, officeRequestOf(filing)),
  contractPay(company, filing) {
    // The title names the contract at its start and the plan at its end. A plan that is not found
    // is passed on as `undefined`, but without a contract nothing is kept.
    const contract = contractAbout(company, filing.title)
    const plan = contract?.plans.find(({ title }) => filing.title.endsWith(title))
    if (contract) contractBalances.add(company, balanceOf(company, filing, contract, plan))
  },
}
