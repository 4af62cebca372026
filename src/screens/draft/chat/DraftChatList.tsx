import { useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import {
  VirtualizedScrollView,
  type VirtualizedScrollViewHandle,
} from '@/components/scroll/VirtualizedScrollView'
import type { getChat } from '@/domain/draft/selectors'
import { hasMotion } from '@/platform/system/motion'
import { DraftToolbar } from '../toolbar/DraftToolbar'
import { IceBreakers } from './IceBreakers'
import { Message } from './Message'

interface Props {
  readonly backgroundColor?: string
  /** Leaves out the space beside the messages. */
  readonly compact?: boolean
  readonly messages: ReturnType<typeof getChat>
  readonly postChat: (text: string) => void
  readonly teamId: string
  /** Keeps the draft's toolbar above the messages. The tabs of the draft room have their own. */
  readonly toolbar?: boolean
}

/** In ms. Messages that arrive together scroll the list only once. */
const PAUSE = 500

export const DraftChatList = (props: Props) => {
  const { backgroundColor, compact, messages, postChat, teamId, toolbar } = props
  const list = useRef<VirtualizedScrollViewHandle>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  const showNewest = () => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => list.current?.scrollToEnd({ animated: hasMotion() }), PAUSE)
  }
  return (
    <VirtualizedScrollView
      backgroundColor={backgroundColor}
      contentContainerStyle={styles.messages}
      onContentSizeChange={messages.length ? showNewest : undefined}
      ref={list}
      stickyHeaderIndices={toolbar ? [0] : undefined}
    >
      {toolbar ? <DraftToolbar analytics={{ siteSection: 'draft chat screen' }} scroll /> : null}
      {messages.length ? null : <IceBreakers onPress={postChat} />}
      {messages.map(({ team, text }, index) => (
        <Message
          compact={compact}
          // Messages have no id, and their order never changes.
          // biome-ignore lint/suspicious/noArrayIndexKey: see above
          key={index}
          team={team}
          text={text}
          user={team.teamId === teamId}
        />
      ))}
    </VirtualizedScrollView>
  )
}

const styles = StyleSheet.create({ messages: { paddingBottom: 16, paddingTop: 8 } })
