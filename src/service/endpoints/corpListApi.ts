import { get } from '../endpoint'

/** A company as the login with its code lists it. */
export interface GatewayCompany {
  /** The company's name. */
  corp: string
  /** The address of the company's picture. */
  logo: string
  /** Stands behind the phone in the login name. */
  code: string
}

/** The companies that the company-code login offers. */
export const corpListApi = {
  getCompanyList: get<GatewayCompany[] | null, { name: string }>('/gateway/m/corp'),
}
