import type { PageSource } from '@/component/page/webPage'
import type { Person, ProcessName, ProcessSetting } from '@/service/endpoints/approvalApi'
import type { SubBank } from '@/service/endpoints/commonApi'
import type { Counterparty } from '@/service/endpoints/contactSearchApi'
import type { Contract } from '@/service/endpoints/contractApi'
import type { Project } from '@/service/endpoints/projectApi'

/** The pickers hand back what was chosen through the callback among their parameters, and then close. */
export interface PickerRoutes {
  NavWebView: { title?: string; url?: PageSource } | undefined

  SelectProgress: {
    /** The kind of document: one of the `Progress_` values of `Constants`. */
    type: string
    /** A template that was chosen before. */
    item?: ProcessName
    /** Gets the template, one approver for each of its nodes in their order, and who receives a copy. */
    selectCircuit(progressDetail: ProcessSetting, stepChargeArray: Person[], selectedCopy: Person[]): void
  }
  SelectCopyPerson: { hasSelectedCopy?: Person[]; selectCopy(people: Person[]): void }
  SearchContact: { contactList?: Counterparty[]; selectContact(contact: Counterparty): void }
  /** With `clean` the page also offers to hand back no project. */
  SearchProject: { selectProject(project: Project | null): void; clean?: boolean | 1 }
  ProjectSearchView: { listData?: Project[]; selectProject(project: Project): void }
  /** An empty type finds the contracts of both directions. */
  SearchContract: {
    contractType: 'PAY' | 'GAIN' | ''
    selectContract(contract: Contract | null): void
    clean?: boolean | 1
  }
  ContractSearchView: { listData?: Contract[]; selectContract(contract: Contract): void }
  SearchSubBank: { subBankList?: SubBank[] | null; selectSubBank(subBank: SubBank): void }
}

declare module '@/service/routes' {
  interface RouteParams extends PickerRoutes {}
}
