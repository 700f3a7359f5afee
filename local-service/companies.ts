import { kept, newId } from './memory'

export interface Company {
  id: number
  fullName: string
  /** The short name, by which pages show the company. */
  name: string
  /** Storage key of a public picture, or an empty text. */
  logo: string
  serviceTel: string
  /** Part of the login name of the company-code login. */
  code: string
  registTime: number
  /** Starts with demo data; a company that a user has created starts empty. */
  demo: boolean
}

export const companies = kept<number, Company>()

export function addCompany(company: Omit<Company, 'id'>): Company {
  const added = { ...company, id: newId() }
  companies.set(added.id, added)
  return added
}

/** The tax number that stands on all papers of a company. */
export const taxNumberOf = ({ code, id }: Company) =>
  code === 'hengyu' ? '91330106MA2B1K3X4T' : `91330106MA${String(id).padStart(7, '0')}X`
