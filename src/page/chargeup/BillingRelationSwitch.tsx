import { ExclusiveChoice } from '@/component/row/ExclusiveChoice'

interface BillingRelationSwitchProps {
  /** Belongs to a project, otherwise to a contract. */
  withProject: boolean
  relatedProjectOrContract: (withProject: boolean) => void
}

/** Asks what a bill belongs to. */
export const BillingRelationSwitch = ({ withProject, relatedProjectOrContract }: BillingRelationSwitchProps) => (
  <ExclusiveChoice
    name="关联"
    isRequest
    options={[
      { name: '项目', value: true, check: withProject },
      { name: '合同', value: false, check: !withProject },
    ]}
    choose={({ value }) => relatedProjectOrContract(value)}
  />
)
