import { type PropsWithChildren, useState } from 'react'
import { Keyboard } from 'react-native'
import { connect } from 'react-redux'
import { ModalTextInput } from '@/components/textInput/ModalTextInput'
import { showAlert } from '@/store/flowSlice'
import { POST_FAILURE, sendPost } from './feedLoads'

/** What the user writes: a new discussion, unless it replies to the one of an item. */
export interface Post {
  readonly parentFeedItemId?: string | undefined
}

interface Props {
  readonly leagueId: string
  readonly onHide: () => void
  readonly onPosted: () => void
  /** Absent while nothing is being written. */
  readonly post: Post | null
  readonly sendPost: (message: Parameters<typeof sendPost>[0]) => Promise<boolean>
  readonly showAlert: typeof showAlert
}

/** The field that lies over the feed while the user writes. What he leaves unsent waits for him. */
const BasePostInput = (props: PropsWithChildren<Props>) => {
  const { children, leagueId, onHide, onPosted, post, sendPost, showAlert } = props
  const [drafts, setDrafts] = useState<Readonly<Record<string, string>>>({})
  const [isSending, setIsSending] = useState(false)

  const { parentFeedItemId } = post ?? {}
  const draft = `${leagueId} ${parentFeedItemId ?? ''}`
  const messageBody = drafts[draft] ?? ''
  const write = (text: string) => setDrafts((held) => ({ ...held, [draft]: text }))

  const submit = async () => {
    setIsSending(true)
    const isPosted = await sendPost({ leagueId, messageBody, parentFeedItemId })
    setIsSending(false)
    if (isPosted) {
      write('')
      onPosted()
    } else {
      // The alert lies at the screen's lower edge, where the keyboard would cover it.
      Keyboard.dismiss()
      showAlert({ message: POST_FAILURE, type: 'warning' })
    }
  }

  return (
    <ModalTextInput
      autoCapitalize="sentences"
      autoFocus
      disabled={isSending}
      multiline
      onChangeText={isSending ? undefined : write}
      onHide={onHide}
      onSubmit={submit}
      overlay
      value={messageBody}
      visible={post !== null}
    >
      {children}
    </ModalTextInput>
  )
}

export const PostInput = connect(null, { sendPost, showAlert })(BasePostInput)
