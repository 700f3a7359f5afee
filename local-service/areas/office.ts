import { officeRequests } from '../data/officeRequests'
import { privateDetails } from '../data/readers'
import type { Area } from '../routes'

/** Requests that fit no other kind. */
export const office: Area = {
  name: 'office',
  routes: [privateDetails('/v1/commonaudit/:id', officeRequests, (request) => request)],
}
