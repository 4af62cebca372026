/** What a manager has chosen for a team beyond its name and its players. */
interface TeamChoices {
  /** Ids of the notifications that he wants. */
  notificationIds: readonly string[]
  /** The version-3 settings; `lynrix` is how the lineup sets itself. */
  attributes: Readonly<Record<string, unknown>>
  watchedPlayerIds: readonly string[]
  swapPlayerIds: readonly string[]
}

const UNCHOSEN: TeamChoices = {
  notificationIds: ['1', '2', '5', '6', '9', '10'],
  attributes: { lynrix: null },
  watchedPlayerIds: [],
  swapPlayerIds: [],
}

export const createChoices = () => {
  const teams = new Map<string, TeamChoices>()
  const names = new Map<string, string>()
  const devices = new Map<string, string>()

  return {
    ofTeam: (leagueId: string, teamId: string): TeamChoices => {
      const key = `${leagueId}/${teamId}`
      const held = teams.get(key) ?? { ...UNCHOSEN }
      teams.set(key, held)
      return held
    },
    /** User id → the name that others see, where he has changed it. */
    names,
    /** The push service's device id → user id. */
    devices,
  }
}

export type Choices = ReturnType<typeof createChoices>
