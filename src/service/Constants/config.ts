import { deployment } from '../deployment'
import { named } from './named'

export const config = {
  HeadUrl: `${deployment.apiHost}/mapi`,
  GateWayUrl: deployment.apiHost,
  ReportWebUrl: deployment.reportHost,
  /** Stands before the user id in the push alias and in the topic of live events. */
  PushCenter: 'prod_',
  HttpSuc: 200,
  /** The reply code of a session that is gone. */
  NotLogin: 'E10001',
  Query: 'query',
  Body: 'body',
  Android_Deploy_Key: deployment.androidDeployKey,
  iOS_Deploy_Key: deployment.iosDeployKey,
  // Which agreement opens.
  ...named('User_Rule', 'User_Secret', 'User_Disclaimer'),
} as const
