import type { Player } from '../../server/season/types'

/** The name on cards, such as "A. Reed"; for a club's defence, the club's name. */
export const shortNameOf = ({ firstName, lastName, position }: Player) =>
  position === 'DEF' ? lastName : `${firstName.slice(0, 1)}. ${lastName}`
