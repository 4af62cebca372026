/*
 * Lets signed-in managers tick the players whom their teams keep. A user's form reaches `answer`,
 * which settles the leagues, finds the team that the form names among the user's own, and shows
 * it, saves the ticks or shows why they were refused. Nothing is stored here: the choice goes to
 * `leagues.keepers`, and the next page is written from what the leagues then hold.
 */
import type { Accounts } from '../accounts/accounts'
import { textIn, textsIn } from '../http/forms'
import type { Leagues } from '../leagues/contract'
import { momentInWords } from '../leagues/drafts/draftTimes'
import { chosenKeepers, keepablePlayers, keeperCount, mostKeepers } from '../leagues/keepers'
import { LeagueRuleError } from '../leagues/LeagueRuleError'
import type { League, LeagueTeam } from '../leagues/types'
import { nameOf } from '../season/people'
import type { Season } from '../season/types'
import { createSignedInPage, type WriteForm, writeLeagueChoice } from './signedInPage'
import { escapeHtml, KEEPERS_LINK, type SitePage } from './sitePages'

interface OwnTeam {
  readonly league: League
  readonly team: LeagueTeam
}

const NO_KEEPERS = 'None of your leagues keeps players from one season to the next.'

const NEW_TEAM =
  'Your team has no players from last season. Once your league has drafted, you can choose whom to keep for the next one.'

const SAVE = '<button class="main-button" type="submit" name="wish" value="save">Save</button>'

/** The page on which managers choose the players whom their teams keep for the next draft. */
export const createKeeperPage = (season: Season, leagues: Leagues, accounts: Accounts) => {
  /** The user's teams in leagues with keepers. */
  const teamsOf = (userId: string) =>
    leagues.leaguesOf(userId).flatMap((league): OwnTeam[] => {
      // Leagues that keep nobody are left out here, so the rest of the page needn't ask again.
      const team = leagues.teamOf(league.id, userId)
      return team && mostKeepers(league) > 0 ? [{ league, team }] : []
    })

  // The ticks are passed in because they may be the saved keepers or those of a form that was
  // refused.
  const writePlayers = ({ league, team }: OwnTeam, ticked: readonly string[], state: string) => {
    const points = leagues.projectedSeasonPoints(league.id)
    // Best projection first, and a player without one counts as 0: projections of 3, none and 12.5
    // come out as 12.5, 3, none. Sorting makes a copy, so the league's own order stays as it is.
    return keepablePlayers(league, team)
      .toSorted((one, other) => (points.get(other) ?? 0) - (points.get(one) ?? 0))
      .flatMap((id) => season.player(id) ?? [])
      .map((player) => {
        const checked = ticked.includes(player.id) ? 'checked' : ''
        const words = `${nameOf(player)}, ${player.position}, ${player.clubAbbreviation}`
        return `<label class="choice">
            <input type="checkbox" name="player" value="${player.id}" ${checked} ${state} />
            ${escapeHtml(words)}
          </label>`
      })
  }

  const rulesOf = (league: League, end: number) => {
    const until = end === Infinity ? 'the next draft' : momentInWords(end)
    const rule = `You can keep ${keeperCount(league)}, and change your choice until ${until}.`
    // The promise to choose for the manager is made only before the draft, and not to leagues that
    // draft offline.
    const isChosenForThem = !league.isDrafted && league.settings.draftType !== 'offline'
    return isChosenForThem ? `${rule} If you don’t choose, we’ll choose for you.` : rule
  }

  // Without `ticked`, the boxes show the saved keepers, or none if the team hasn't chosen. A
  // refused form passes its own ticks, and even an empty list of them is kept, as the default only
  // replaces undefined.
  const teamPage = (
    own: OwnTeam,
    writeForm: WriteForm,
    refusal = '',
    ticked = chosenKeepers(own.league, own.team) ?? [],
  ): SitePage => {
    const { league, team } = own
    const heading = { title: team.name, byline: league.name }
    // Comes before the lock is looked at, so a team with nobody to keep gets an explanation and no
    // form.
    if (keepablePlayers(league, team).length === 0) return { ...heading, paragraphs: [NEW_TEAM] }
    const end = leagues.keepers.locksAt(league.id)
    // The moment of the lock itself already counts as locked, and with Infinity this is never
    // true.
    const isLocked = season.now() >= end
    // The hidden field tells the next request which league is meant. These parts are HTML, so text
    // from the league is escaped here. Once locked, the boxes are still shown but disabled, and
    // there is no button to save.
    const content = [
      `<input type="hidden" name="league" value="${escapeHtml(league.id)}" />`,
      `<p class="message" role="alert">${escapeHtml(refusal)}</p>`,
      ...writePlayers(own, ticked, isLocked ? 'disabled' : ''),
      ...(isLocked ? [] : [SAVE]),
    ]
    // Each line of the commissioner's note becomes a paragraph and blank lines disappear, so an
    // empty note adds nothing.
    const note = league.settings.keeperLmNote.split('\n').filter(Boolean)
    return {
      ...heading,
      paragraphs: [...note, isLocked ? 'Your keepers are locked.' : rulesOf(league, end)],
      form: writeForm(content.join('\n          ')),
    }
  }

  /** The page of the user's team if there is only one, or a choice. */
  const firstPage = (teams: readonly OwnTeam[], writeForm: WriteForm): SitePage => {
    const [first, ...others] = teams
    if (!first) return { title: 'Keepers', paragraphs: [NO_KEEPERS] }
    if (others.length === 0) return teamPage(first, writeForm)
    const choice = writeLeagueChoice(teams.map(({ league }) => league))
    return { title: 'Keepers', paragraphs: ['For which league?'], form: writeForm(choice) }
  }

  const answer = (userId: string, form: unknown, writeForm: WriteForm): SitePage => {
    // Comes before the teams are read, so that trades and waivers that are due count in what the
    // page shows.
    leagues.settle()
    const teams = teamsOf(userId)
    // The search covers the user's own teams alone. The id of a league that they have left, or
    // none at all, leads to the first page and saves nothing.
    const own = teams.find(({ league }) => league.id === textIn(form, 'league'))
    if (!own) return firstPage(teams, writeForm)
    // Only the Save button sends this wish, so a form that just picks a league shows the team
    // without changing its keepers.
    if (textIn(form, 'wish') !== 'save') return teamPage(own, writeForm)

    const playerIds = textsIn(form, 'player')
    try {
      const act = { leagueId: own.league.id, teamId: own.team.id, userId }
      leagues.keepers.choose({ ...act, playerIds })
      // Written after the choice has been made, so the default ticks are the keepers just saved.
      return { ...teamPage(own, writeForm), byline: 'Saved.' }
    } catch (error) {
      // A broken league rule is something the manager can correct, so its message goes on the
      // page. Other errors are passed on.
      if (!(error instanceof LeagueRuleError)) throw error
      return teamPage(own, writeForm, error.message, playerIds)
    }
  }

  return createSignedInPage(accounts, {
    answer,
    path: KEEPERS_LINK.address,
    title: 'Keepers',
    words: 'Sign in to choose the players whom your team keeps for the next draft.',
  })
}
