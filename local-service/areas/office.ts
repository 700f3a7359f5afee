import { officeRequests } from '../data/officeRequests'
import type { Area } from '../routes'
import { details } from '../routes'

/** Requests that fit no other kind. */
export const office: Area = { name: 'office', routes: [details('/v1/commonaudit/:id', officeRequests)] }
