export { EmployeeApprovalPage } from './EmployeeApprovalPage'
export { ApprovalList } from './ApprovalList'
export { BusinessApprovalDetail } from './BusinessApprovalDetail'
export { ApprovalSinglePage } from './ApprovalSinglePage'
