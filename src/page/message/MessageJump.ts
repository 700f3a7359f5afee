import { ask } from '@/screen/ask'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { NotifyMessage } from '@/service/endpoints/messageApi'
import type { Thunk } from '@/store/createAppStore'
import { byScene, commonScenes, openApprovalOf, openOrderDocument } from './scenes'
import type { Matter, Opener } from './scenes'

type Message = Pick<NotifyMessage, 'id' | 'parameters'>

/** A message names the run alone: the service knows its document. */
const findApproval = ({ id }: Matter, opener: Opener) => void opener.dispatch(_getMessageFrom(id!, opener))
const openOrder = (matter: Matter, opener: Opener) => openOrderDocument(matter, opener)

const scenes = byScene({
  ...commonScenes,
  [Constants.AUDIT_REMIND]: findApproval,
  [Constants.AUDIT_WITHDRAW]: findApproval,
  [Constants.AUDIT_REJECT]: findApproval,
  [Constants.AUDIT_ACCEPT]: findApproval,
  [Constants.AUDIT_TERMINATE]: findApproval,
  [Constants.ORDER_SYS_REMIND]: (_, { navigation }) => navigation.push('CompanyOrderList'),
  [Constants.ORDER_PAY_REMIND]: openOrder,
  [Constants.ORDER_PAY_SUCCESS]: openOrder,
  [Constants.ORDER_GAIN_SUCCESS]: openOrder,
  [Constants.ORDER_FAIL_ALERT]: openOrder,
  [Constants.ORDER_CLOSE]: openOrder,
})

/** Opens what the document of a message is, as somebody else's. */
const _getMessageFrom =
  (messageId: Id, opener: Opener): Thunk =>
  () =>
    ask(() => Api.getMessageFrom(undefined, `${messageId}/audit`), {
      done(found) {
        if (found)
          openApprovalOf({ objectId: found.objectId, processType: found.type }, Constants.Approval_Other, opener)
      },
    })

const matterOf = ({ id, parameters }: Message): Matter => ({
  ...Object.fromEntries((parameters ?? []).map(({ key, value }) => [key, value])),
  id,
})

export const MessageJump = {
  /** Some messages are only there to be read. */
  leadsOn: (message: Message) => scenes.has(matterOf(message).scene),
  /** Opens what a message of the message centre is about, where it leads anywhere. */
  approvalDetail(message: Message, opener: Opener) {
    const matter = matterOf(message)
    scenes.get(matter.scene)?.(matter, opener)
  },
}
