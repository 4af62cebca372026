import { useSyncExternalStore } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { postMessage } from '@/api/vuzazad/actions/feed'
import { getUserId } from '@/auth/userSelectors'
import { Analytics } from '@/config/analytics/Analytics'
import { i18nService } from '@/i18n/i18nService'
import { announce } from '@/platform/system/screenReader'
import type { AppDispatch, RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { observed } from '@/util/observed'

interface Place {
  readonly leagueId: string
  // A reply names one of these, by where it is written.
  readonly parentFeedItemId?: string | undefined
  readonly parentMessageId?: string | undefined
}

interface Draft {
  readonly isSending: boolean
  readonly text: string
}

const EMPTY: Draft = { isSending: false, text: '' }

/** What users have typed and the league hasn't taken yet. It waits until the app closes. */
const drafts = observed<Readonly<Record<string, Draft>>>({})

export const POST_FAILURE = 'Error posting message'

/** The message that the user writes in a place, also when he left it and comes back. */
export const useDraft = (place: Place) => {
  const dispatch = useDispatch<AppDispatch>()
  const userId = useSelector(({ userState }: RootState) => getUserId(userState))
  const { leagueId, parentFeedItemId, parentMessageId } = place
  const key = JSON.stringify([userId, leagueId, parentFeedItemId, parentMessageId])
  const draft = useSyncExternalStore(drafts.subscribe, () => drafts.get()[key] ?? EMPTY)
  const keep = (change: Partial<Draft>) =>
    drafts.set({ ...drafts.get(), [key]: { ...draft, ...change } })

  return {
    ...draft,
    write: (text: string) => {
      if (!draft.isSending) keep({ text })
    },
    /** Says whether the league has taken it; if not, it stays. */
    send: async () => {
      keep({ isSending: true })
      const isPosted = await dispatch(postMessage({ ...place, messageBody: draft.text }))
      keep({ isSending: false, text: isPosted ? '' : draft.text })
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
