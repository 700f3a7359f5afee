/*
 * Answers the read-only lookups for choosing people, projects, contracts, accounts and banks. Most
 * routes hand a data table to lists or details with options that say which fields are matched,
 * which rows are let through and what is shown of them. roster and candidates are worked out here
 * from the people present in the company. Provinces, banks and branches are the same for every
 * company.
 */
import type { Call } from '../caller'
import { accountingSets } from '../data/accountingSets'
import { banks, branches, provinces } from '../data/banks'
import { contacts } from '../data/contacts'
import { contracts } from '../data/contracts'
import { feeLabels, groupedLabels } from '../data/feeLabels'
import { organizationTree, posts } from '../data/organization'
import { processSettings } from '../data/processes'
import { projects } from '../data/projects'
import { mayRead, plansOf } from '../data/readers'
import { contactDetails, employees, postOf, presentPeople } from '../people'
import type { Area } from '../routes'
import { details, lists, reads } from '../routes'
import { sections } from '../sections'

/**
 * The contact details depend on who is asking, so they come from contactDetails with the caller as
 * second argument instead of being copied from the person. They are spread last and win over
 * fields of the same name above. Only the first role id is shown.
 */
function roster({ company, user }: Call) {
  return sections(
    presentPeople(company).map((person) => {
      const { id, name, avatar, org } = person
      return {
        id,
        name,
        avatar,
        org,
        roleId: person.roleIds[0],
        roleName: postOf(company, person),
        ...contactDetails(person, user),
      }
    }),
  )
}

/**
 * People who hold the given job in exactly the given organization. Query values are text, hence
 * the Number; without an orgId it becomes NaN, which equals nothing, and the list is empty.
 */
const candidates = ({ company, query }: Call) =>
  presentPeople(company)
    .filter(({ job, orgId }) => job === query.job && orgId === Number(query.orgId))
    .map(({ id, name }) => ({ id, name }))

export const lookups: Area = {
  name: 'lookups',
  routes: [
    lists('/v1/process/setting', processSettings, { equal: ['type'], show: ({ id, name }) => ({ id, name }) }),
    details('/v1/process/setting/:id', processSettings),
    reads('/v1/process/setting/auditor', candidates),
    reads('/v1/employee/roster/v2', roster),
    lists('/v1/employee/search', employees, {
      search: ['name', 'name'],
      where: ({ status }) => status === 'OK',
      // Names the fields that leave the service; a field added to the employee record stays inside
      // until it is listed here.
      show: ({ id, name, avatar, org }) => ({ id, name, avatar, org }),
    }),
    reads('/v1/organization/tree', ({ company }) => organizationTree(company)),
    lists('/v1/employee/role', posts),

    lists('/v1/contact/list', contacts, { search: ['name', 'name'] }),
    lists('/v1/project/search', projects, {
      search: ['name', 'name', 'shortName'],
      show: ({ id, name, shortName }) => ({ id, name, shortName }),
    }),
    lists('/v1/contract/search', contracts, {
      equal: ['type'],
      search: ['name', 'name', 'shortName'],
      where: mayRead,
      show: ({ id, name, shortName, projId }) => ({ id, name, shortName, projId }),
    }),
    details('/v1/contract/:id/plan', contracts, plansOf),

    reads('/v1/scattered/fee/label', ({ company }) => groupedLabels(feeLabels.rows(company))),
    lists('/v1/dataset/filtered', accountingSets),
    reads('/v1/dictionary/province', () => provinces),
    reads('/v1/dictionary/bank', () => banks),
    reads('/v1/dictionary/bank/:bank/branch/:city', ({ params }) => branches(Number(params.bank), Number(params.city))),
  ],
}
