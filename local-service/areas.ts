import { about } from './areas/about'
import { approvals } from './areas/approvals'
import { company } from './areas/company'
import { files } from './areas/files'
import { login } from './areas/login'
import { lookups } from './areas/lookups'
import { profile } from './areas/profile'
import { weChat } from './areas/weChat'
import type { Area } from './routes'

/** Every business area of the service; a new one is added here. */
export const areas: Area[] = [login, company, profile, files, lookups, approvals, weChat, about]
