import type { League } from '../leagues/types'
import { nameOf } from '../season/people'
import type { Player } from '../season/types'
import type { WriteForm } from './signedInPage'
import { escapeHtml } from './sitePages'

/** The field with the names of a team's players. */
export const fieldOf = (teamId: string) => `team-${teamId}`

export const LONGEST_NAME = 60

interface TeamForm {
  readonly id: string
  readonly name: string
  /** The players' names, as typed. */
  readonly typed: readonly string[]
}

const writeTeam = ({ id, name, typed }: TeamForm, size: number, isOpen: boolean) => {
  const fields = Array.from(
    { length: size },
    (_, index) =>
      `<input name="${fieldOf(id)}" list="players" maxlength="${LONGEST_NAME}" autocomplete="off" placeholder="Player ${index + 1}" aria-label="Player ${index + 1}" value="${escapeHtml(typed[index] ?? '')}" />`,
  )
  return `<details${isOpen ? ' open' : ''}>
            <summary>${escapeHtml(name)} · ${typed.length} of ${size} players</summary>
            ${fields.join('\n            ')}
          </details>`
}

interface DraftForm {
  readonly league: League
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
  { league, players, refusals, size, teams }: DraftForm,
) => {
  const next = teams.find(({ typed }) => typed.length < size)
  // The Enter key presses a form's first button, so it must not be the one that can't be undone.
  return writeForm(`<div role="alert">${refusals.map((text) => `<p class="message">${escapeHtml(text)}</p>`).join('')}</div>
          <input type="hidden" name="league" value="${escapeHtml(league.id)}" />
          <datalist id="players">${players.map(writePlayer).join('')}</datalist>
          ${teams.map((team) => writeTeam(team, size, team === next)).join('\n          ')}
          <button class="quiet-button" type="submit" name="wish" value="save">Save for later</button>
          <label class="choice">
            <input type="checkbox" name="fill" value="1" />
            Fill free spots with the best players left
          </label>
          <button class="main-button" type="submit" name="wish" value="start">Start the season</button>`)
}
