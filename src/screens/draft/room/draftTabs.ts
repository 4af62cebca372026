import { draftFormat } from '@/domain/constants'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import type { RouteScreen } from '@/navigation/withRouteParams'
import { createDraftTabStack } from '../frame/createDraftTabStack'
import { UpcomingTab } from './UpcomingTab'

interface Icon {
  readonly off: number
  readonly on: number
}

interface DraftTab {
  readonly component: RouteScreen
  readonly icon: Icon
  readonly name: string
  /** The first of its screens, which gives the tab its title. */
  readonly screen: string
}

const tab = (
  name: string,
  icon: Icon,
  screens: Readonly<Record<string, RouteScreen>>,
): DraftTab => ({
  component: createDraftTabStack(screens),
  icon,
  name,
  screen: Object.keys(screens)[0] ?? '',
})

const CHAT = tab(
  NAVIGATORS.DRAFT_CHAT,
  {
    off: require('../../../../assets/images/icon-chat--off.png'),
    on: require('../../../../assets/images/icon-chat--on.png'),
  },
  { [SCREENS.DRAFT_CHAT.KEY]: UpcomingTab },
)

const ROSTER = tab(
  NAVIGATORS.DRAFT_ROSTER,
  {
    off: require('../../../../assets/images/icon-team--off.png'),
    on: require('../../../../assets/images/icon-team--on.png'),
  },
  { [SCREENS.DRAFT_ROSTER.KEY]: UpcomingTab },
)

const AUCTION = tab(
  NAVIGATORS.DRAFT_AUCTION,
  {
    off: require('../../../../assets/images/icon-auction--off.png'),
    on: require('../../../../assets/images/icon-auction--on.png'),
  },
  { [SCREENS.DRAFT_AUCTION.KEY]: UpcomingTab },
)

const BOARD = tab(
  NAVIGATORS.DRAFT_BOARD,
  {
    off: require('../../../../assets/images/icon-board--off.png'),
    on: require('../../../../assets/images/icon-board--on.png'),
  },
  { [SCREENS.DRAFT_BOARD.KEY]: UpcomingTab },
)

const PLAYERS = tab(
  NAVIGATORS.DRAFT_PLAYERS,
  {
    off: require('../../../../assets/images/icon-players--off.png'),
    on: require('../../../../assets/images/icon-players--on.png'),
  },
  { [SCREENS.DRAFT_PLAYERS.KEY]: UpcomingTab },
)

const QUEUE = tab(
  NAVIGATORS.DRAFT_QUEUE,
  {
    off: require('../../../../assets/images/icon-queue--off.png'),
    on: require('../../../../assets/images/icon-queue--on.png'),
  },
  { [SCREENS.DRAFT_QUEUE.KEY]: UpcomingTab },
)

/** The room's tabs; the one in the middle, where it opens, shows how the draft goes. */
export const draftTabsOf = (format: string) => {
  const middle = format === draftFormat.salaryCap ? AUCTION : BOARD
  return { initial: middle.name, tabs: [CHAT, ROSTER, middle, PLAYERS, QUEUE] }
}
