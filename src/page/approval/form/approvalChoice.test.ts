/*
 * Checks how `approvalChoice` turns a form's choice into what is sent, with and without a
 * template.
 */
import { approvalChoice } from './approvalChoice'

const boss = { id: 1, name: '陈志远' }
const clerk = { id: 2, name: '林晓雯' }

test('every node counts, also when one person approves at several', () => {
  const progress = { id: 9, name: '付款审批', auditors: [] }
  // `boss` stands at nodes 1 and 3, so id 1 has to come twice; merging by id would lose the third
  // step.
  expect(approvalChoice({ progress, auditors: [boss, clerk, boss], copy: [clerk] })).toEqual({
    auditors: [
      { auditor: '陈志远', auditorId: 1, idx: 1 },
      { auditor: '林晓雯', auditorId: 2, idx: 2 },
      { auditor: '陈志远', auditorId: 1, idx: 3 },
    ],
    refers: [{ cc: '林晓雯', ccId: 2 }],
    settingId: 9,
  })
  // With no template chosen, `settingId` becomes an empty string and not null.
  expect(approvalChoice({ progress: null, auditors: [], copy: [] })).toEqual({
    auditors: [],
    refers: [],
    settingId: '',
  })
})
