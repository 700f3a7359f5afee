import { StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { TitledCheckBox } from '@/component/base/TitledCheckBox'
import { FormRow } from '@/component/row/FormRow'
import { SwitchRow } from '@/component/row/SwitchRow'
import { getAllProject } from '@/page/project/ProjectActions'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { Project } from '@/service/endpoints/projectApi'
import type { ProjectPick } from './relation'

interface ProjectRowProps {
  screen: Pick<Screen<Pick<ProjectPick, 'project'>>, 'state' | 'setState' | 'navigation' | 'dispatch'>
  required?: boolean
}

/** "所属项目" of a form, and the projects behind it. */
export function ProjectRow({ screen, required }: ProjectRowProps) {
  const { navigation, setState } = screen
  const _selectProject = ({ id, shortName }: Project) => setState({ project: { projId: id, proj: shortName } })
  return (
    <FormRow
      name="所属项目"
      isRequest={required}
      isArrow
      value={screen.state.project?.proj}
      edit={() => screen.dispatch(getAllProject({ navigation, _selectProject }))}
    />
  )
}

interface ProjectRowsProps extends ProjectRowProps {
  screen: Pick<Screen<ProjectPick>, 'state' | 'setState' | 'navigation' | 'dispatch'>
  /** The question is a row with a switch, not a box to tick. */
  asSwitch?: boolean
  /** Who says no and then yes again chooses the project anew. */
  forgets?: boolean
}

const question = '是否关联项目'

/** Asks whether the document belongs to a project, and then to which. */
export function ProjectRows({ screen, required, asSwitch, forgets }: ProjectRowsProps) {
  const { withProject } = screen.state
  const link = (withProject: boolean) =>
    screen.setState({ withProject, ...(forgets && !withProject && { project: null }) })
  return (
    <>
      {asSwitch ? (
        <SwitchRow name={question} value={withProject} change={link} />
      ) : (
        <TitledCheckBox
          check={withProject}
          checkBoxPress={link}
          renderTitle={() => <Text style={styles.title}>{question}</Text>}
          style={styles.box}
        />
      )}
      {withProject && <ProjectRow screen={screen} required={required} />}
    </>
  )
}

const styles = StyleSheet.create({
  box: { minHeight: 44, backgroundColor: 'white' },
  title: { marginLeft: 8, fontSize: 14, lineHeight: 20, color: Color.grayText },
})
