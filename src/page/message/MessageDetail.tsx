/*
 * Loads one message by the id in the route params and shows its text inside NewsPage. Loading also
 * asks for the unread count again, and going back tells the list behind before the page closes.
 * MessageJump decides by the message's scene whether the text is a link to its matter or plain
 * text.
 */
import { StyleSheet } from 'react-native'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { getUnReadMessageCount } from '@/page/home/MessageActions'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import { MessageJump } from './MessageJump'
import { NewsPage } from './NewsPage'
import type { MessageRoutes } from './routes'

/** One message. Its text leads to what it is about. */
export function MessageDetail() {
  const [, screen] = useScreen<object, MessageRoutes['MessageDetail']>({})
  const { item, refreshList } = screen.params
  const load = async () => {
    // The order matters: the count is asked for only after this reply, and a rejected request
    // skips it.
    const reply = await Api.getMessageDetial(undefined, item.id)
    // The service has marked it as read.
    void screen.dispatch(getUnReadMessageCount())
    // The count is not awaited, so a slow one does not hold up the text.
    return reply
  }
  const back = () => {
    refreshList?.()
    screen.navigation.goBack()
  }
  return (
    <NewsPage title="消息详情" back={back} load={load} source={({ category }) => category}>
      {(message) =>
        MessageJump.leadsOn(message) ? (
          <PressArea role="link" onPress={() => MessageJump.approvalDetail(message, screen)}>
            <Text style={[styles.text, styles.link]}>{message.content}</Text>
          </PressArea>
        ) : (
          <Text style={styles.text}>{message.content}</Text>
        )
      }
    </NewsPage>
  )
}

const styles = StyleSheet.create({
  text: {
    paddingHorizontal: 15,
    fontSize: 16,
    lineHeight: 26,
    color: Color.text,
  },
  link: { textDecorationLine: 'underline', color: Color.themeColor },
})
