import type { Ref } from 'react'
import { RecordWheel } from './RecordWheel'
import type { RecordWheelHandle } from './RecordWheel'

interface ProjectWheelPickerProps<Project> {
  ref?: Ref<RecordWheelHandle<Project>>
  selectProject?: (project: Project) => void
}

/** Picks one of the projects that the form hands it. */
export function ProjectWheelPicker<Project extends { shortName: string }>(props: ProjectWheelPickerProps<Project>) {
  return <RecordWheel ref={props.ref} text={(project) => project.shortName} choose={props.selectProject} />
}
