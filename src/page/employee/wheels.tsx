/*
 * Three pickers for the employee form, each a thin layer over RecordWheel that shows a record's
 * name and hands the chosen record back. The wheels for units and roles pass their ref straight
 * on, so the caller supplies the records when it shows them. The one for levels has a fixed list
 * and supplies it itself.
 */
import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import type { PopupHandle } from '@/component/popup/Popup'
import { RecordWheel } from '@/component/wheel/RecordWheel'
import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import type { OrgNode } from '@/service/endpoints/commonApi'
import type { JobLevel, JobRole } from '@/service/endpoints/employeeApi'
import { jobLevels } from './codes'

interface OrgWheelPickerProps {
  ref: Ref<RecordWheelHandle<OrgNode>>
  selectOrganization: (unit: OrgNode) => void
}

/** Picks one of the units that it is given; those below them are not offered. */
export const OrgWheelPicker = ({ ref, selectOrganization }: OrgWheelPickerProps) => (
  <RecordWheel ref={ref} text={({ name }) => name} choose={selectOrganization} />
)

interface RoleWheelPickerProps {
  ref: Ref<RecordWheelHandle<JobRole>>
  selectJobRole: (role: JobRole) => void
}

export const RoleWheelPicker = ({ ref, selectJobRole }: RoleWheelPickerProps) => (
  <RecordWheel ref={ref} text={({ name }) => name} choose={selectJobRole} />
)

interface Level {
  name: string
  type: JobLevel
}
/**
 * Keeps the order of jobLevels, from BOARD to ORDINARY. The cast is needed because Object.entries
 * types its keys as plain strings.
 */
const levels = Object.entries(jobLevels).map(([type, name]) => ({ name, type }) as Level)

interface JobLevelWheelPickerProps {
  ref: Ref<PopupHandle>
  selectJobRank?: (level: Level) => void
}

export function JobLevelWheelPicker({ ref, selectJobRank }: JobLevelWheelPickerProps) {
  const wheel = useRef<RecordWheelHandle<Level>>(null)
  // Callers use show() without records, so the levels are added here. The handle can be made once,
  // as it looks up the wheel at each call.
  useImperativeHandle(ref, () => ({ show: () => wheel.current?.show(levels), hide: () => wheel.current?.hide() }), [])
  return <RecordWheel ref={wheel} text={({ name }) => name} choose={selectJobRank} />
}
