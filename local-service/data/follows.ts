/*
 * Seeds who follows what: each present person starts with the first four projects and the first
 * five contracts of the company.
 */
import { collection } from '../collections'
import { presentPeople } from '../people'
import { contracts } from './contracts'
import { projects } from './projects'

/** Somebody keeps an eye on a project or a contract. */
interface Follow {
  id: number
  empId: number
  /**
   * The id of a project or of a contract; the row does not say which.
   */
  objectId: number
}

export const follows = collection<Follow>('follow', (company) => {
  const watched = [...projects.rows(company).slice(0, 4), ...contracts.rows(company).slice(0, 5)]
  return presentPeople(company).flatMap(({ id: empId }) => watched.map(({ id: objectId }) => ({ empId, objectId })))
})
