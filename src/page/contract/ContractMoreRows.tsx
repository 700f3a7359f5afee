/*
 * Renders the rows of a contract form that lead to other pages, and takes each page's result back
 * through a callback. The callback writes into the shared screen state, so the form that owns the
 * screen finds readers, files and plans there when it saves. Handlers read the state when pressed,
 * not when rendered.
 */
import { FormRow } from '@/component/row/FormRow'
import type { Screen } from '@/screen/useScreen'
import { fileCount, livePlans } from './contractForm'
import type { ContractForm } from './contractForm'

interface ContractMoreRowsProps {
  screen: Screen<ContractForm>
  /** Not one that is stored already. */
  isNew?: boolean
}

/** What of a contract is filled in on pages of its own: its readers, its files and its budget. */
export function ContractMoreRows({ screen, isNew = false }: ContractMoreRowsProps) {
  const { navigation } = screen
  const { files, plans } = screen.state
  // The row counts what livePlans keeps, while choosePlans hands over the whole list, so the two
  // lengths can differ.
  const planCount = livePlans(plans).length
  const chooseReaders = () => {
    // Readers are one mixed list in the form. It is split by target for the two tabs of the page,
    // and the answer replaces the whole list.
    const { restricts } = screen.state
    navigation.navigate('ContractRestricts', {
      organizationData: restricts.filter(({ target }) => target === 'ORG'),
      personData: restricts.filter(({ target }) => target === 'EMP'),
      isNew,
      selectOrganization: (restricts) => screen.setState({ restricts }),
    })
  }
  const chooseFiles = () => {
    const { files: hasUpLoadFiles, addFile, deleteFile } = screen.state
    // A new contract needs just its list of files. A stored one also tracks what was added and
    // deleted, which EditContract sends separately, so its page must hand back the three together.
    if (isNew) {
      const getHasUploadFiles = (files: ContractForm['files']) => screen.setState({ files })
      return navigation.navigate('NewUploadFile', { hasUpLoadFiles, getHasUploadFiles })
    }
    navigation.navigate('EditUploadFile', {
      hasUpLoadFiles,
      addFile,
      deleteFile,
      getHasUploadFiles: (files, addFile, deleteFile) => screen.setState({ files, addFile, deleteFile }),
    })
  }
  const choosePlans = () =>
    navigation.navigate('ContractBudgetList', {
      plans: screen.state.plans,
      isEdit: true,
      getContractBudget: (plans) => screen.setState({ plans }),
    })
  return (
    <>
      <FormRow name="查阅权限" isArrow value={isNew ? '查看' : ''} edit={chooseReaders} marginTop={5} />
      <FormRow
        name="附件上传"
        isArrow
        value={fileCount(files) || (isNew ? '' : '无')}
        numberOfLines={1}
        edit={chooseFiles}
        marginTop={5}
      />
      <FormRow
        name="合同预算"
        isArrow
        value={planCount ? `${planCount}个合同预算` : '无'}
        edit={choosePlans}
        marginTop={5}
      />
    </>
  )
}
