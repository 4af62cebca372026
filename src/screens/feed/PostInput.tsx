import type { PropsWithChildren } from 'react'
import { connect } from 'react-redux'
import { ModalTextInput } from '@/components/textInput/ModalTextInput'
import { LONGEST_MESSAGE } from '@/domain/feed/feedTypes'
import { showAlert } from '@/store/flowSlice'
import { POST_FAILURE, useUnsentPost } from './useUnsentPost'

/** A post: a new discussion, or a reply if it has a parent. */
export interface Post {
  readonly parentFeedItemId?: string | undefined
}

interface Props {
  readonly leagueId: string
  readonly onHide: () => void
  readonly onPosted: (post: Post | null) => void
  /** Null while the user isn't writing. */
  readonly post: Post | null
  readonly showAlert: typeof showAlert
}

/** The text field over the feed. */
const BasePostInput = (props: PropsWithChildren<Props>) => {
  const { children, leagueId, onHide, onPosted, post, showAlert } = props
  const { isSending, send, text, write } = useUnsentPost({ leagueId, ...post })

  const submit = async () => {
    if (await send()) {
      onPosted(post)
    } else {
      showAlert({ message: POST_FAILURE, type: 'warning' })
    }
  }

  return (
    <ModalTextInput
      autoCapitalize="sentences"
      autoFocus
      loading={isSending}
      longest={LONGEST_MESSAGE}
      multiline
      onChangeText={write}
      onHide={onHide}
      onSubmit={submit}
      overlay
      value={text}
      visible={post !== null}
    >
      {children}
    </ModalTextInput>
  )
}

export const PostInput = connect(null, { showAlert })(BasePostInput)
