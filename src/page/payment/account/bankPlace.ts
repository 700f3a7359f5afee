/*
 * Translates between the flat bank fields of an account and the separate picks that a form holds,
 * in both directions, and supplies the picks of an empty form.
 */
import type { Bank, City, Province, SubBank } from '@/service/endpoints/commonApi'
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'

/** The branch that keeps a card, as a form picks it step by step. */
export interface BankPlacePick {
  bankProvince: Pick<Province, 'id' | 'province'> | null
  bankCity: City | null
  bank: Bank | null
  subBank: SubBank | null
}

export const noBankPlace: BankPlacePick = { bankProvince: null, bankCity: null, bank: null, subBank: null }

/**
 * Province, city and bank count as picked only with both name and id, since later lookups go by
 * id; a bank name without bankId gives null. A branch needs just its name, because it can be typed
 * and then has no id.
 */
export const bankPlaceOf = (account: Partial<PayeeAccount>): BankPlacePick => {
  const { province, provinceId, city, cityId, bank, bankId, subBranch, subBranchId } = account
  return {
    bankProvince: province && provinceId ? { province, id: provinceId } : null,
    bankCity: city && cityId ? { city, id: cityId } : null,
    bank: bank && bankId ? { bank, id: bankId } : null,
    subBank: subBranch ? { bankBranch: subBranch, id: subBranchId } : null,
  }
}

/** The same branch as accounts carry it. */
export const bankPlaceFields = ({ bankProvince, bankCity, bank, subBank }: BankPlacePick) => ({
  province: bankProvince?.province,
  provinceId: bankProvince?.id,
  city: bankCity?.city,
  cityId: bankCity?.id,
  bank: bank?.bank,
  bankId: bank?.id,
  subBranch: subBank?.bankBranch,
  subBranchId: subBank?.id,
})
