/*
 * Renders the card with sets of figures and compares the progress marks it shows, the settlement's
 * first and the invoices' second.
 */
import { render, screen } from '@testing-library/react-native'
import { ContractCard } from './ContractCard'

// Shares are cut, not rounded: 0.29 of 0.3 is 96.67%, shown as 96%. Likewise 101.9 of 101 still
// gives 100%, while 101 of 100 is over.
test.each([
  ['a share that binary fractions miss', { planned: 1000, occurred: 290, verified: 166.3 }, ['29%', '57%']],
  ['all of it', { planned: 0.3, occurred: 0.3, verified: 0.29 }, ['100%', '96%']],
  ['more than planned', { planned: 100, occurred: 101, verified: 101.9 }, ['超', '100%']],
  ['settled without a budget', { occurred: 80 }, ['100%']],
  ['a budget below zero', { planned: -5, occurred: 80, verified: 0 }, []],
  ['nothing settled', { planned: 100, occurred: 0, verified: 50 }, []],
])('progress of %s', async (_case, figures, marks) => {
  await render(<ContractCard itemData={{ id: 1, ...figures }} index={0} contractDetail={() => {}} />)
  expect(screen.queryAllByText(/%|超/).map((mark) => mark.props.children)).toEqual(marks)
})
