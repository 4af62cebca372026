import { useSyncExternalStore } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { postMessage } from '@/api/vuzazad/actions/feed'
import { keepTyped, readTyped } from '@/components/textInput/useTypedText'
import { Analytics } from '@/config/analytics/Analytics'
import { i18nService } from '@/i18n/i18nService'
import { announce } from '@/platform/system/screenReader'
import type { AppDispatch, RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { trackingValues } from '@/tracking/trackingValues'
import { observed } from '@/util/observed'

interface Place {
  readonly leagueId: string
  // Replies have one of these, depending on the screen.
  readonly parentFeedItemId?: string | undefined
  readonly parentMessageId?: string | undefined
}

interface UnsentPost {
  readonly isSending: boolean
  readonly text: string
}

/** Typed texts that haven't been sent. They are kept until the app closes. */
const unsentPosts = observed<Readonly<Record<string, UnsentPost>>>({})

export const POST_FAILURE = 'Error posting message'

/** The user's text for a new discussion or a reply. It is kept if they leave and come back. */
export const useUnsentPost = (place: Place) => {
  const dispatch = useDispatch<AppDispatch>()
  const userId = useSelector(({ userState }: RootState) => getUserId(userState))
  const { leagueId, parentFeedItemId, parentMessageId } = place
  const key = JSON.stringify([userId, leagueId, parentFeedItemId, parentMessageId])
  const held = useSyncExternalStore(unsentPosts.subscribe, () => unsentPosts.get()[key])
  const post: UnsentPost = held ?? { isSending: false, text: readTyped(key) }
  const keep = (change: Partial<UnsentPost>) => {
    const changed = { ...post, ...change }
    unsentPosts.set({ ...unsentPosts.get(), [key]: changed })
    keepTyped(key, changed.text)
  }

  return {
    ...post,
    write: (text: string) => {
      if (!post.isSending) keep({ text })
    },
    /** Resolves with whether the post was sent. If not, the text stays. */
    send: async () => {
      keep({ isSending: true })
      const isPosted = await dispatch(postMessage({ ...place, messageBody: post.text }))
      keep({ isSending: false, text: isPosted ? '' : post.text })
      if (isPosted) {
        announce(i18nService.t('leagueFeedScreen.posted'))
        const isReply = Boolean(parentFeedItemId ?? parentMessageId)
        const linkName = isReply ? 'Post Message' : 'Post New Discussion'
        Analytics.shared.trackAction({ ...trackingValues.action.feedDiscussionPost, linkName })
      }
      return isPosted
    },
  }
}
