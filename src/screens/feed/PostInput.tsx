/*
 * Shows the field in which a user writes a discussion or a reply over the feed, which is passed in
 * as children. The caller owns the post and decides with it whether the field is visible. The text
 * and the sending state come from useUnsentPost, and a submit ends either in onPosted or in a
 * notice.
 */
import type { PropsWithChildren } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { ModalTextInput } from '@/components/textInput/ModalTextInput'
import { LONGEST_MESSAGE } from '@/domain/feed/feedTypes'
import { warnOnce } from '@/store/tellFailure'
import { POST_FAILURE, useUnsentPost } from './useUnsentPost'

/** A post: a new discussion, or a reply if it has a parent. */
export interface Post {
  readonly parentFeedItemId?: string | undefined
}

const connector = connect(null, { warnOnce })

interface Props extends ConnectedProps<typeof connector> {
  readonly leagueId: string
  readonly onHide: () => void
  /**
   * Gets the post that was being written when the user submitted, so the caller can tell a new
   * discussion from a reply.
   */
  readonly onPosted: (post: Post | null) => void
  /** Null while the user isn't writing. */
  readonly post: Post | null
}

/** The text field over the feed. */
const BasePostInput = (props: PropsWithChildren<Props>) => {
  const { children, leagueId, onHide, onPosted, post, warnOnce } = props
  // Spreading a null post adds nothing, so the hook then gets the league id alone.
  const { isSending, send, text, write } = useUnsentPost({ leagueId, ...post })

  const submit = async () => {
    if (await send()) {
      onPosted(post)
    } else {
      // Neither onPosted nor onHide runs here, so a failure by itself doesn't make the caller put
      // the field away.
      warnOnce({ message: POST_FAILURE })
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

export const PostInput = connector(BasePostInput)
