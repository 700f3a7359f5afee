import { Page } from '@/component/page/Page'

/** An empty page that no other page opens. */
export const AndroidOfficeFileDetail = () => <Page title="off文件预览" />
