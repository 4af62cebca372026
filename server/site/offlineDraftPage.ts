import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import type { Accounts } from '../accounts/accounts'
import { draftingTeams } from '../draft/missingManagers'
import { textIn, textsIn } from '../http/forms'
import type { Leagues } from '../leagues/contract'
import { LeagueRuleError } from '../leagues/LeagueRuleError'
import { rosterSize } from '../leagues/rosters/lineups'
import type { League } from '../leagues/types'
import { nameOf } from '../season/people'
import type { Season } from '../season/types'
import { fieldOf, LONGEST_NAME, writeDraftForm } from './offlineDraftForms'
import { createSignedInPage, type WriteForm, writeLeagueChoice } from './signedInPage'
import type { SitePage } from './sitePages'

const TITLE = 'Offline draft'

const NOTHING_TO_ENTER: SitePage = {
  title: TITLE,
  paragraphs: [
    'None of your leagues is waiting for an offline draft. You choose the draft type in the app’s commissioner tools.',
  ],
}

/** Capitals and extra spaces don't matter in a player's name. */
const plain = (name: string) => name.trim().replace(/\s+/g, ' ').toLowerCase()

/** The page on which commissioners enter the teams of a draft that was held outside the app. */
export const createOfflineDraftPage = (season: Season, leagues: Leagues, accounts: Accounts) => {
  /** League id → team id → the players' names, as typed. Kept until the season starts. */
  const typed = new Map<string, ReadonlyMap<string, readonly string[]>>()
  const ids = new Map(season.players.map((player) => [plain(nameOf(player)), player.id]))

  const leaguesOf = (userId: string) =>
    leagues.all.filter(
      ({ isDrafted, managerUserIds, settings }) =>
        !isDrafted && settings.draftType === 'offline' && managerUserIds.includes(userId),
    )

  const draftPage = (
    league: League,
    writeForm: WriteForm,
    refusals: readonly string[] = [],
  ): SitePage => {
    const { calendar, id: leagueId, maxTeams, name: title } = league
    const teams = draftingTeams(league)
    const isFull = teams.length === maxTeams
    const count = `So far, ${teams.length} of ${maxTeams} teams have joined. Nobody can join anymore once the season has started.`
    const form = writeDraftForm(writeForm, {
      league,
      refusals,
      players: leagues
        .freeAgents(leagueId, calendar.startWeek)
        .flatMap((playerId) => season.player(playerId) ?? []),
      size: rosterSize(league),
      teams: teams.map(({ id, name }) => ({ id, name, typed: typed.get(leagueId)?.get(id) ?? [] })),
    })
    const paragraphs = ['Enter each team’s players.', ...(isFull ? [] : [count])]
    return { title, paragraphs, form }
  }

  const save = (league: League, form: unknown) => {
    const names = league.teams.map(({ id }): [string, string[]] => {
      const sent = textsIn(form, fieldOf(id)).map((name) => name.trim().slice(0, LONGEST_NAME))
      return [id, sent.filter(Boolean).slice(0, rosterSize(league))]
    })
    typed.set(league.id, new Map(names))
    return names
  }

  const start = (league: League, userId: string, form: unknown): SitePage => {
    const { calendar, id: leagueId, name } = league
    const rosters = save(league, form).map(([teamId, names]): [string, string[]] => [
      teamId,
      names.map((one) => ids.get(plain(one)) ?? one),
    ])
    const isFilled = textIn(form, 'fill') !== ''
    leagues.enterDraft({ isFilled, leagueId, rosters: new Map(rosters), userId })
    typed.delete(leagueId)
    const news = `All teams have their players. Open the app to set your lineup for Week ${calendar.startWeek}.`
    return { title: `${name} is ready`, paragraphs: [news] }
  }

  /** The league's form if there is only one, or a choice. */
  const firstPage = (waiting: readonly League[], writeForm: WriteForm): SitePage => {
    const [first, ...others] = waiting
    if (!first) return NOTHING_TO_ENTER
    if (others.length === 0) return draftPage(first, writeForm)
    const form = writeForm(writeLeagueChoice(waiting))
    return { title: TITLE, paragraphs: ['Which league has drafted?'], form }
  }

  const answer = (userId: string, form: unknown, writeForm: WriteForm): SitePage => {
    const waiting = leaguesOf(userId)
    const league = waiting.find(({ id }) => id === textIn(form, 'league'))
    if (!league) return firstPage(waiting, writeForm)
    const wish = textIn(form, 'wish')
    if (!wish) return draftPage(league, writeForm)
    try {
      if (wish === 'start') return start(league, userId, form)
      save(league, form)
      return { ...draftPage(league, writeForm), byline: 'Saved. You can go on whenever you like.' }
    } catch (error) {
      if (!(error instanceof LeagueRuleError)) throw error
      const refusals = [error, ...error.others].map(({ message }) => message)
      return draftPage(league, writeForm, refusals)
    }
  }

  return createSignedInPage(accounts, {
    answer,
    path: `${LOCAL_LEAGUE.sitePath}/offline-draft`,
    title: TITLE,
    words: 'Did you draft outside the app? Sign in as the commissioner to enter the teams.',
  })
}
