import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import {
  VirtualizedScrollView,
  type VirtualizedScrollViewHandle,
} from '@/components/scroll/VirtualizedScrollView'
import type { getChat } from '@/domain/draft/selectors'
import { hasMotion } from '@/platform/system/motion'
import { IceBreakers } from './IceBreakers'
import { Message } from './Message'

interface Props {
  readonly messages: ReturnType<typeof getChat>
  readonly postChat: (text: string) => void
  readonly teamId: string
}

/** In ms. Messages that arrive together scroll the list only once. */
const PAUSE = 500

export const DraftChatList = ({ messages, postChat, teamId }: Props) => {
  const list = useRef<VirtualizedScrollViewHandle>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  const showNewest = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => list.current?.scrollToEnd({ animated: hasMotion() }), PAUSE)
  }
  if (messages.length === 0) return <IceBreakers onPress={postChat} />
  return (
    <VirtualizedScrollView
      contentContainerStyle={styles.messages}
      onContentSizeChange={showNewest}
      ref={list}
    >
      {messages.map(({ team, text }, index) => (
        // Messages have no id, and their order never changes.
        // biome-ignore lint/suspicious/noArrayIndexKey: see above
        <Message key={index} team={team} text={text} user={team.teamId === teamId} />
      ))}
    </VirtualizedScrollView>
  )
}

const styles = StyleSheet.create({ messages: { paddingBottom: 16, paddingTop: 8 } })
