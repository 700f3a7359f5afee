/** WeChat's card bag. The receipt folder puts its import here; without it nothing arrives. */
export const CardBag = {
  /** From now on invoices from the card bag are handed to this page. */
  addCardListener: (_page: object): void => {},
}
