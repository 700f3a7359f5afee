import type { AccountState, Employee, EmpStatus, Gender, JobLevel, JobRole } from '@/service/endpoints/employeeApi'

type Texts<Code extends string> = Readonly<Record<Code, string>>

export const accountStates: Texts<AccountState> = { OK: '正常', DISABLED: '已移除' }
export const genders: Texts<Gender> = { MALE: '男', FEMALE: '女' }
export const empStatuses: Texts<EmpStatus> = { WORKING: '在职', DISSMISSION: '离职', RETIRE: '退休' }
export const jobLevels: Texts<JobLevel> = {
  BOARD: '董事级',
  DIRECTOR: '总监级',
  MANAGER: '经理级',
  SUPERVISOR: '主管级',
  ORDINARY: '普通级',
}

const find = (texts: Texts<string>, code?: string | null) => texts[code ?? '']

/** The text of a code; empty for one that nobody knows. */
export const textOf = (texts: Texts<string>, code?: string | null) => find(texts, code) ?? ''

/** The same, but any other code has the last text. */
export const textOrLast = (texts: Texts<string>, code?: string | null) =>
  find(texts, code) ?? Object.values(texts).at(-1) ?? ''

/** The names of somebody's roles, a blank before each. */
export const roleText = ({ roleIds }: Pick<Employee, 'roleIds'>, roles: readonly JobRole[]) =>
  (roleIds ?? [])
    .flatMap((roleId) => roles.filter(({ id }) => id === roleId))
    .map(({ name }) => ` ${name}`)
    .join('')
