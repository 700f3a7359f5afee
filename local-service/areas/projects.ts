/*
 * Keeps the company's projects and their teams. Creating and changing share `check`, which tests
 * the right to write and the required fields and returns the facts without the team. The team is
 * then built apart: whole for a new project, by removals and additions for an existing one.
 */
import type { Call } from '../caller'
import type { New } from '../collections'
import { progressOfProject } from '../data/progress'
import type { Project, ProjectFacts } from '../data/projects'
import { memberOf, projectCompanies, projectLabels, projects } from '../data/projects'
import { employees } from '../people'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, details, lists, pages } from '../routes'
import { numberFrom } from '../typed'
import { needsWriting } from '../userData'

interface Sent extends Omit<ProjectFacts, 'area' | 'length'> {
  id?: number
  name: string
  shortName: string
  /** Texts as they were typed, or the numbers of the record. */
  cost?: unknown
  area?: unknown
  length?: unknown
  /**
   * Read for a new project; a change uses the two fields below instead.
   */
  members?: { empId: number }[]
  addMembers?: { empId: number }[]
  /**
   * Ids of the memberships, not of the employees, unlike `empId` above.
   */
  deleteMemberIds?: number[]
}

function check({ body, company, user }: Call<Sent>): Omit<New<Project>, 'id' | 'members'> {
  needsWriting(user, 'project')
  // Takes out the id and the team fields, so that spreading `facts` can't overwrite them, and the
  // three typed numbers, which are parsed below. A cost that yields no number becomes 0.
  const { id: _, members: _m, addMembers: _a, deleteMemberIds: _d, cost, area, length, ...facts } = body
  if (!facts.name || !facts.shortName) refuse('请填写项目名称和简称')
  if (!facts.feature || !facts.status || !facts.principalId) refuse('请选择项目性质、状态和负责人')
  return {
    ...facts,
    org: facts.orgId ? projectCompanies.get(company, facts.orgId).name : '',
    orgId: facts.orgId,
    cost: numberFrom(cost) ?? 0,
    area: numberFrom(area),
    length: numberFrom(length),
  }
}

/**
 * Without people the result is an empty team.
 */
const newMembers = ({ company }: Call<Sent>, people: { empId: number }[] = []) =>
  people.map(({ empId }) => memberOf(employees.get(company, empId)))

function create(call: Call<Sent>) {
  projects.add(call.company, { ...check(call), members: newMembers(call, call.body.members) })
}

function change(call: Call<Sent>) {
  const { body, company } = call
  const project = projects.get(company, body.id)
  const facts = check(call)
  const stay = project.members.filter(({ id }) => !body.deleteMemberIds?.includes(id))
  // Someone who stays is not added twice. If employee 5 is on the team, adding 5 changes nothing;
  // if the same call also deletes that membership, 5 is no longer in `stay` and joins anew.
  const added = (body.addMembers ?? []).filter(({ empId }) => !stay.some((member) => member.empId === empId))
  Object.assign(project, facts, { members: [...stay, ...newMembers(call, added)] })
  projects.changed(company, project)
}

export const projectPages: Area = {
  name: 'projects',
  routes: [
    pages('/v1/project/page', projects, { show: progressOfProject }),
    details('/v1/project/:id', projects),
    lists('/v1/project/org/list', projectCompanies),
    lists('/v1/project/label/list', projectLabels),
    answers('POST', '/v1/project', create),
    answers('PUT', '/v1/project', change),
  ],
}
