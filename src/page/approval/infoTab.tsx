import type { ReactNode } from 'react'
import { InfoColumn } from '@/attachment/InfoColumn'
import type { AuditedDetail } from '@/service/endpoints/approvalApi'

/** The first tab of most documents: their rows over their files. */
export const infoTab = ({ documents }: AuditedDetail, rows: ReactNode) =>
  [
    '基本信息',
    <InfoColumn key="info" documents={documents}>
      {rows}
    </InfoColumn>,
  ] as const
