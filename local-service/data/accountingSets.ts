import { collection } from '../collections'

/** The books in which a document is kept; forms offer them as the paying or receiving unit. */
export const accountingSets = collection<{ id: number; name: string }>(
  'accountingSet',
  ({ demo, name, fullName }) =>
    demo ? [{ name: fullName }, { name: `${name}第一分公司` }, { name: `${name}项目专户` }] : [{ name: fullName }],
  { everyCompany: true },
)
