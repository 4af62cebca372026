import type { PropsWithChildren } from 'react'
import { Keyboard } from 'react-native'
import { connect } from 'react-redux'
import { ModalTextInput } from '@/components/textInput/ModalTextInput'
import { LONGEST_MESSAGE } from '@/domain/feed/feedTypes'
import { showAlert } from '@/store/flowSlice'
import { POST_FAILURE, useDraft } from './useDraft'

/** What the user writes: a new discussion, unless it replies to the one of an item. */
export interface Post {
  readonly parentFeedItemId?: string | undefined
}

interface Props {
  readonly leagueId: string
  readonly onHide: () => void
  readonly onPosted: (post: Post | null) => void
  /** Absent while nothing is being written. */
  readonly post: Post | null
  readonly showAlert: typeof showAlert
}

/** The field that lies over the feed while the user writes. */
const BasePostInput = (props: PropsWithChildren<Props>) => {
  const { children, leagueId, onHide, onPosted, post, showAlert } = props
  const { isSending, send, text, write } = useDraft({ leagueId, ...post })

  const submit = async () => {
    if (await send()) {
      onPosted(post)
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
