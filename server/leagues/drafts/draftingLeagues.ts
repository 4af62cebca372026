import { DRAFTER, MAIN_USER } from '../owners'
import { type LeaguePlan, STANDARD_SLOTS } from '../plans'

const league = (
  name: string,
  user: LeaguePlan['user'],
  settings: LeaguePlan['settings'] = {},
): LeaguePlan => ({
  name,
  user,
  settings,
  type: 'private',
  maxTeams: 10,
  teams: 10,
  course: 'about to draft',
  scoring: 'reception',
  slots: STANDARD_SLOTS,
})

/**
 * A league for each kind of live draft. Each drafts soon after its user enters the room, so that
 * all kinds can be tried at any time.
 */
export const DRAFTING_LEAGUES: readonly LeaguePlan[] = [
  league('Doorstep League', { person: MAIN_USER, team: 'Vale on the Clock' }),
  league('Snake River League', { person: DRAFTER, team: 'Marlow Mongooses' }),
  league('Deep Pockets Club', { person: DRAFTER, team: 'Last Dollar' }, { draftFormat: 'auction' }),
  {
    ...league(
      'Old Faithfuls',
      { person: DRAFTER, team: 'Keepers Weepers' },
      { draftOrderType: 'custom', numKeeperPlayers: '2' },
    ),
    isRenewed: true,
  },
  league(
    'Marlow and Friends',
    { person: DRAFTER, team: 'The Chair', isCommissioner: true },
    { draftOrderType: 'linear' },
  ),
]
