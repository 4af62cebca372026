import { draftFormat } from '@/domain/constants'
import type { JoinableLeague } from '@/domain/league/types'
import { i18nService } from '@/i18n/i18nService'
import { localDate } from '@/i18n/localDate'
import { formattedFullDate } from '@/util/dates'

export type DraftFormat = (typeof draftFormat)[keyof typeof draftFormat]
export type Urgency = 'now' | 'later'

/** How and when the user wants to draft. */
export interface DraftChoice {
  readonly format: DraftFormat
  readonly isAutodraft: boolean
  readonly urgency: Urgency
  readonly urgencies: readonly Urgency[]
  /** Empty until the user picks one. Until then, the first available day is used. */
  readonly day: string
  /** The league that drafts at the chosen time. */
  readonly leagueId: string
}

/** "now" is only offered for the standard format. */
const urgenciesOf = (format: DraftFormat, isLobbyOpen: boolean): readonly Urgency[] =>
  isLobbyOpen && format !== draftFormat.salaryCap ? ['now', 'later'] : ['later']

export const firstChoice = (isLobbyOpen: boolean): DraftChoice => ({
  format: draftFormat.standard,
  isAutodraft: false,
  urgency: isLobbyOpen ? 'now' : 'later',
  urgencies: urgenciesOf(draftFormat.standard, isLobbyOpen),
  day: '',
  leagueId: '',
})

export const withFormat = (
  choice: DraftChoice,
  format: DraftFormat,
  isLobbyOpen: boolean,
): DraftChoice => {
  const urgencies = urgenciesOf(format, isLobbyOpen)
  const urgency = urgencies.includes(choice.urgency) ? choice.urgency : 'later'
  return { ...choice, format, isAutodraft: false, leagueId: '', urgencies, urgency }
}

export const withAutodraft = (choice: DraftChoice): DraftChoice => ({
  ...choice,
  format: draftFormat.standard,
  isAutodraft: true,
})

/** The chosen day, or the first one if the chosen one isn't available. */
export const dayOf = ({ day }: DraftChoice, days: readonly string[]) =>
  days.includes(day) ? day : (days[0] ?? '')

export const canGetTeam = ({ isAutodraft, leagueId, urgency }: DraftChoice) =>
  isAutodraft || urgency === 'now' || leagueId !== ''

const hasRoom = ({ maxTeams, numTeams }: JoinableLeague) => !maxTeams || numTeams < maxTeams

/** Adds the weekday if the draft is on another day in the user's time zone. */
const timeText = (time: string) => {
  const isSameDay = time.startsWith(formattedFullDate(time))
  return localDate(time, isSameDay ? 'h:mma z' : 'EEE h:mma z')
}

/** Each time appears once, for the first league that drafts then and isn't full. */
export const draftTimeOptions = (leagues: readonly JoinableLeague[]) => {
  const leagueIds = new Map<string, string>()
  for (const league of leagues) {
    const { draftDateTime, id } = league
    if (draftDateTime && id && hasRoom(league) && !leagueIds.has(draftDateTime)) {
      leagueIds.set(draftDateTime, id)
    }
  }
  const times = [...leagueIds]
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .map(([time, value]) => ({ label: timeText(time), value }))
  return [{ label: i18nService.t('joinLeagueScreen.chooseDraftTime'), value: '' }, ...times]
}
