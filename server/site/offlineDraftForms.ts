import type { League } from '../leagues/types'
import { nameOf } from '../season/people'
import type { Player } from '../season/types'
import type { WriteForm } from './signedInPage'
import { escapeHtml } from './sitePages'

/** The field with the names of a team's players. */
export const fieldOf = (teamId: string) => `team-${teamId}`

/** The field with the number of the save that the form shows. It rises with each save of the team. */
export const saveOf = (teamId: string) => `${fieldOf(teamId)}-save`

export const LONGEST_NAME = 60

interface TeamForm {
  readonly id: string
  readonly name: string
  /** Names of the players whom the team keeps from last season. */
  readonly kept: readonly string[]
  /** What each field contains. */
  readonly names: readonly string[]
  /** The names of players whom the team doesn't keep. */
  readonly newPlayers: readonly string[]
  readonly save: number
}

const countOf = ({ kept, newPlayers }: TeamForm) => kept.length + newPlayers.length

/** Each keeper hides a field: the one with their name, or an empty one at the end. */
const openFields = ({ kept, names, newPlayers }: TeamForm) => {
  const fields = [...names.keys()]
  const ofKeepers = fields.filter((field) => names[field] && !newPlayers.includes(names[field]))
  const empty = fields.filter((field) => !names[field]).reverse()
  const hidden = [...ofKeepers, ...empty].slice(0, kept.length)
  return fields.filter((field) => !hidden.includes(field))
}

const writeTeam = (team: TeamForm, size: number, isOpen: boolean) => {
  const { id, kept, name, names, save } = team
  const keepers = `<p>Kept from last season: ${escapeHtml(kept.join(', '))}</p>`
  const open = openFields(team)
  const fields = names.map((typed, field) => {
    const label = `Player ${kept.length + open.indexOf(field) + 1}`
    const hidden = open.includes(field) ? '' : 'hidden'
    return `<input id="${fieldOf(id)}-${field}" name="${fieldOf(id)}" list="players" maxlength="${LONGEST_NAME}" autocomplete="off" placeholder="${label}" aria-label="${label}" value="${escapeHtml(typed)}" ${hidden} />`
  })
  return `<details id="${fieldOf(id)}"${isOpen ? ' open' : ''}>
            <input type="hidden" name="${saveOf(id)}" value="${save}" />
            <summary>${escapeHtml(name)} · <span data-kept="${kept.length}">${countOf(team)}</span> of ${size} players</summary>
            ${[...(kept.length > 0 ? [keepers] : []), ...fields].join('\n            ')}
          </details>`
}

/** The browser keeps what is typed into these fields until the league has saved it. */
export const writeTyped = (leagueId: string, teams = '') =>
  `<div data-typed-for="${escapeHtml(leagueId)}">
          ${teams}
          </div>`

interface DraftForm {
  readonly league: League
  /** Whether free places are filled with the best players left. */
  readonly isFilled: boolean
  /** Suggested while the user types. */
  readonly players: readonly Player[]
  /** Why the season hasn't started. */
  readonly refusals: readonly string[]
  /** Number of players in each team. */
  readonly size: number
  readonly teams: readonly TeamForm[]
}

const writePlayer = (player: Player) =>
  `<option value="${escapeHtml(nameOf(player))}">${player.position}, ${player.clubAbbreviation}</option>`

/** The form for the teams of a league, which can be saved before it is complete. */
export const writeDraftForm = (
  writeForm: WriteForm,
  { isFilled, league, players, refusals, size, teams }: DraftForm,
) => {
  const next = teams.find((team) => countOf(team) < size)
  // The Enter key presses a form's first button, so it must not be the one that can't be undone.
  return writeForm(`<div role="alert">${refusals.map((text) => `<p class="message">${escapeHtml(text)}</p>`).join('')}</div>
          <input type="hidden" name="league" value="${escapeHtml(league.id)}" />
          <datalist id="players">${players.map(writePlayer).join('')}</datalist>
          ${writeTyped(league.id, teams.map((team) => writeTeam(team, size, team === next)).join('\n          '))}
          <button class="quiet-button" type="submit" name="wish" value="save">Save for later</button>
          <label class="choice">
            <input type="checkbox" name="fill" value="1"${isFilled ? ' checked' : ''} />
            Fill free spots with the best players left
          </label>
          <button class="main-button" type="submit" name="wish" value="start">Start the season</button>`)
}
