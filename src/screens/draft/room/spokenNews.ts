import { draftStatus } from '@/domain/constants'
import { getDraftTeam, getIsOnClock, isSalaryCapDraft } from '@/domain/draft/selectors'
import type { DraftState } from '@/domain/draft/types'
import { announce } from '@/platform/system/screenReader'

interface News {
  readonly text: string
  /** When this changes, the same text is said again. */
  readonly pick?: string | undefined
}

/** What the screen reader says about the user's turn or autopick. */
const newsOf = (draftState: DraftState): News | undefined => {
  const { currentPickId: pick, paused, teamId } = draftState
  if (draftState.draftStatus === draftStatus.postdraft) return undefined
  if (getDraftTeam({ draftState, teamId })?.autopick) return { text: 'You are on autopick.' }
  if (paused || !getIsOnClock(draftState)) return undefined
  const move = isSalaryCapDraft(draftState) ? 'nominate' : 'pick'
  return { pick, text: `It’s your turn to ${move} a player.` }
}

/** In ms. After a login, all teams count as on autopick: the pause lets the server correct it. */
const PAUSE = 200

/** Has the screen reader say each change once, even if another screen covers the draft room. */
export const createSpokenNews = () => {
  let told = ''
  let telling: ReturnType<typeof setTimeout> | undefined
  return {
    follow(draftState: DraftState) {
      const news = newsOf(draftState)
      const wanted = news ? `${news.text} ${news.pick ?? ''}` : ''
      clearTimeout(telling)
      if (wanted === told) return
      telling = setTimeout(() => {
        told = wanted
        if (news) announce(news.text)
      }, PAUSE)
    },
    stop: () => clearTimeout(telling),
  }
}
