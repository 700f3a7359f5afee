/*
 * Hands the start of the app to `afterScript` as a callback.
 */
import { afterScript } from '@/platform/afterScript'
import { start } from './start'

afterScript(() => start())
