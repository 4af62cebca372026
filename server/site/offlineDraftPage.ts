import { isDeepStrictEqual } from 'node:util'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import type { Accounts } from '../accounts/accounts'
import { draftingTeams } from '../draft/missingManagers'
import { textIn, textsIn } from '../http/forms'
import type { Leagues } from '../leagues/contract'
import { chosenKeepers } from '../leagues/keepers'
import { LeagueRuleError, type Refusal } from '../leagues/LeagueRuleError'
import { rosterSize } from '../leagues/rosters/lineups'
import type { League, LeagueTeam } from '../leagues/types'
import { nameOf } from '../season/people'
import type { Season } from '../season/types'
import { fieldOf, LONGEST_NAME, saveOf, writeDraftForm, writeTyped } from './offlineDraftForms'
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
const plainName = (name: string) => name.trim().replace(/\s+/g, ' ').toLowerCase()

/** What a team's fields contain, with gaps. */
type Names = readonly string[]

const wantsFilling = (form: unknown) => textIn(form, 'fill') !== ''

/** The page on which commissioners enter the teams of a draft that was held outside the app. */
export const createOfflineDraftPage = (season: Season, leagues: Leagues, accounts: Accounts) => {
  /** League id → team id → the names after each save. Kept until the season starts. */
  const saves = new Map<string, ReadonlyMap<string, readonly Names[]>>()
  const ids = new Map(season.players.map((player) => [plainName(nameOf(player)), player.id]))

  /** The user's leagues that wait for their teams, or have got them but not played yet. */
  const leaguesOf = (userId: string) =>
    leagues.all.filter(
      ({ calendar, isDrafted, managerUserIds, settings }) =>
        settings.draftType === 'offline' &&
        managerUserIds.includes(userId) &&
        !(isDrafted && season.week(calendar.startWeek).firstKickoff <= season.now()),
    )

  const keptBy = (league: League, team: LeagueTeam) =>
    (chosenKeepers(league, team) ?? []).flatMap((id) => season.player(id) ?? [])

  /** The league may have changed its number of players since the names were saved. */
  const fillFields = (league: League, names: Names): Names => {
    const length = Math.max(rosterSize(league), names.findLastIndex(Boolean) + 1)
    return Array.from({ length }, (_, place) => names[place] ?? '')
  }

  const savesOf = (league: League, { id }: LeagueTeam): readonly Names[] =>
    (saves.get(league.id)?.get(id) ?? [[]]).map((names) => fillFields(league, names))

  const namesOf = (league: League, team: LeagueTeam): Names => savesOf(league, team).at(-1) ?? []

  /** Without gaps and the team's keepers, whom its manager may have chosen since. */
  const newPlayers = (league: League, team: LeagueTeam, names = namesOf(league, team)): Names => {
    const kept = keptBy(league, team).map(({ id }) => id)
    return names.filter((name) => name && !kept.includes(ids.get(plainName(name)) ?? ''))
  }

  const readyPage = ({ calendar, id, name }: League): SitePage => ({
    title: `${name} is ready`,
    paragraphs: [
      `All teams have their players. Open the app to set your lineup for Week ${calendar.startWeek}.`,
    ],
    form: writeTyped(id),
  })

  const draftPage = (
    league: League,
    writeForm: WriteForm,
    { isFilled = false, refusals = [] }: { isFilled?: boolean; refusals?: readonly string[] } = {},
  ): SitePage => {
    if (league.isDrafted) return readyPage(league)
    const { calendar, id: leagueId, maxTeams, name: title } = league
    const teams = draftingTeams(league)
    const isFull = teams.length === maxTeams
    const count = `So far, ${teams.length} of ${maxTeams} teams have joined. Nobody can join anymore once the season has started.`
    const kept = teams.flatMap((team) => keptBy(league, team))
    const form = writeDraftForm(writeForm, {
      isFilled,
      league,
      refusals,
      players: leagues
        .freeAgents(leagueId, calendar.startWeek)
        .flatMap((playerId) => season.player(playerId) ?? [])
        .filter((player) => !kept.includes(player)),
      size: rosterSize(league),
      teams: teams.map((team) => ({
        id: team.id,
        name: team.name,
        kept: keptBy(league, team).map(nameOf),
        names: namesOf(league, team),
        newPlayers: newPlayers(league, team),
        save: savesOf(league, team).length - 1,
      })),
    })
    const paragraphs = ['Enter each team’s players.', ...(isFull ? [] : [count])]
    return { title, paragraphs, form }
  }

  /**
   * Saves the teams that this form has changed. If another commissioner or device has saved other
   * names since the form was opened, these stay. Throws a refusal for each such team.
   */
  const save = (league: League, form: unknown) => {
    const refusals: Refusal[] = []
    const teams = league.teams.map((team): [string, readonly Names[]] => {
      const { id, name } = team
      const earlier = savesOf(league, team)
      const shown = textIn(form, saveOf(id))
      const fields = textsIn(form, fieldOf(id))
      const sent = namesOf(league, team).map((_, place) =>
        (fields[place] ?? '').trim().slice(0, LONGEST_NAME),
      )
      const known = [earlier[Number(shown)], earlier.at(-1)]
      // The form has no teams that have lost their manager.
      if (!shown || known.some((names) => isDeepStrictEqual(names, sent))) return [id, earlier]
      if (Number(shown) === earlier.length - 1) return [id, [...earlier, sent]]
      const entered = newPlayers(league, team, sent).join(', ') || 'nobody'
      const message = `${name}: other names have been saved since you opened this page. You entered: ${entered}.`
      refusals.push({ id, message })
      return [id, earlier]
    })
    saves.set(league.id, new Map(teams))
    const [first, ...others] = refusals
    if (first) throw new LeagueRuleError(first.id, first.message, others)
  }

  const start = (league: League, userId: string, form: unknown): SitePage => {
    save(league, form)
    const rosters = league.teams.map((team): [string, string[]] => [
      team.id,
      newPlayers(league, team).map((name) => ids.get(plainName(name)) ?? name),
    ])
    leagues.enterDraft({
      isFilled: wantsFilling(form),
      leagueId: league.id,
      rosters: new Map(rosters),
      userId,
    })
    saves.delete(league.id)
    return readyPage(league)
  }

  /** The league's form if there is only one, or a choice. */
  const firstPage = (own: readonly League[], writeForm: WriteForm): SitePage => {
    const undrafted = own.filter(({ isDrafted }) => !isDrafted)
    const waiting = undrafted.length > 0 ? undrafted : own.slice(-1)
    const [first, ...others] = waiting
    if (!first) return NOTHING_TO_ENTER
    if (others.length === 0) return draftPage(first, writeForm)
    const form = writeForm(writeLeagueChoice(waiting))
    return { title: TITLE, paragraphs: ['Which league has drafted?'], form }
  }

  const answer = (userId: string, form: unknown, writeForm: WriteForm): SitePage => {
    const own = leaguesOf(userId)
    const league = own.find(({ id }) => id === textIn(form, 'league'))
    if (!league) return firstPage(own, writeForm)
    const wish = textIn(form, 'wish')
    // If the answer to "Start the season" was lost, the user presses the button again.
    if (!wish || league.isDrafted) return draftPage(league, writeForm)
    const isFilled = wantsFilling(form)
    try {
      if (wish === 'start') return start(league, userId, form)
      save(league, form)
      const page = draftPage(league, writeForm, { isFilled })
      return { ...page, byline: 'Saved. You can go on whenever you like.' }
    } catch (error) {
      if (!(error instanceof LeagueRuleError)) throw error
      const refusals = [error, ...error.others].map(({ message }) => message)
      return draftPage(league, writeForm, { isFilled, refusals })
    }
  }

  return createSignedInPage(accounts, {
    answer,
    path: `${LOCAL_LEAGUE.sitePath}/offline-draft`,
    script: 'server/site/typedNames.ts',
    title: TITLE,
    words: 'Did you draft outside the app? Sign in as the commissioner to enter the teams.',
  })
}
