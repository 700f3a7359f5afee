export { ApplyLoanCredit, ApplyLoanHouse } from './ApplyLoan'
export { CreditList } from './CreditList'
export { VarloDetail } from './VarloDetail'
export { VarloPage } from './VarloPage'
