/*
 * Picks what home says about joining another league. The registration decides first, and
 * hasLeagues then chooses the wording or silence.
 */
import { HomeNote } from './HomeNote'
import type { Registration } from './homeCards'
import { MoreLeagues, WaysIn } from './WaysIn'

interface Props {
  readonly hasLeagues: boolean
  readonly registration: Registration
}

const FULL = 'You have joined the max number of leagues for QOR Razedod. Good luck this season!'
const CLOSED = 'Registration for QOR Razedod is currently closed. See you next season!'

/** What leads into another league, or why nothing does. */
export const NextLeague = ({ hasLeagues, registration }: Props) => {
  if (registration === 'full') return <HomeNote>{FULL}</HomeNote>
  if (registration === 'open') return hasLeagues ? <MoreLeagues /> : <WaysIn />
  // Only "closed" is left here. Someone with leagues sees nothing, and someone without is told
  // why.
  return hasLeagues ? null : <HomeNote>{CLOSED}</HomeNote>
}
