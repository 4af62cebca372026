import type { Player } from '../../server/season/types'

/** "A. Reed", as the app writes it on cards; a team's defence goes by the club's name. */
export const shortNameOf = ({ firstName, lastName, position }: Player) =>
  position === 'DEF' ? lastName : `${firstName.slice(0, 1)}. ${lastName}`
