/*
 * Lets the user find a project by name and attach it to the contract form. The typed text and the
 * results are local, while the pick lives in the shared screen state that NewContract reads on
 * saving. Moving on is not blocked without a pick, as the project is optional.
 */
import { useState } from 'react'
import { ButtonPair } from '@/component/base/ButtonPair'
import { WizardStep } from '@/component/page/WizardPage'
import { FormRow } from '@/component/row/FormRow'
import { SearchRow } from '@/component/row/SearchRow'
import { askRows } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Project } from '@/service/endpoints/projectApi'
import { Tool } from '@/service/Tool'

interface ProjectSearchStepProps {
  screen: Screen<{ project: Project | null }>
  preStep: () => void
  nextStep: () => void
}

/** The project of a contract, if it has one. The one whose name stands in the field is the one that is sent. */
export function ProjectSearchStep({ screen, preStep, nextStep }: ProjectSearchStepProps) {
  const [text, setText] = useState('')
  const [found, setFound] = useState<Project[]>([])
  const type = (typed: string) => {
    setText(typed)
    // Editing a picked name drops the pick, so the old project cannot be sent under a different
    // text. With "Bridge" picked, deleting a letter leaves "Bridg" and sets project to null;
    // typing the letter again does not restore it, and a new search is needed.
    if (typed !== screen.state.project?.name) screen.setState({ project: null })
  }
  const search = () => {
    // The field is left after a pick too.
    if (screen.state.project) return
    if (Tool.isEmptyString(text)) return Tool.showToast('请输入项目名称')
    // The results replace the earlier list through setFound. The search sends the text as typed.
    void askRows(() => Api.searchProject({ name: text }), '没有搜索到相关项目', setFound)
  }
  // Puts the full name in the field, although the rows show the short one, because type compares
  // against the full name. The results are then cleared.
  const pick = (project: Project) => {
    screen.setState({ project })
    setText(project.name)
    setFound([])
  }
  return (
    <WizardStep
      head={
        <SearchRow placeholder="请输入项目名称" value={text} onChangeText={type} search={search} searchesOnLeaving />
      }
      bottom={<ButtonPair other={['上一步', preStep]} main={['下一步', nextStep]} />}
    >
      {found.map((project) => (
        <FormRow key={project.id} name={project.shortName} edit={() => pick(project)} />
      ))}
    </WizardStep>
  )
}
