/*
 * Builds the tabs of the draft room once, when the module loads, and chooses the set that fits a
 * draft's format. Each tab pairs a navigator's name and icons with a stack made from its map of
 * screens. Because the stacks are created here and not during a render, repeated calls of
 * `draftTabsOf` hand out the same components, so React doesn't take them for new ones and remount
 * the screens.
 */
import type { ComponentType } from 'react'
import { statDescriptions } from '@/components/player/statDescriptions'
import { draftFormat } from '@/domain/constants'
import type { Navigator } from '@/navigation/navigators'
import { NAVIGATORS, type ScreenIn } from '@/navigation/screens'
import { type ScreensOf, shapedBy } from '@/navigation/withRouteParams'
import { helpOf } from '@/screens/commissioner/help/helpOf'
import { LearnMoreScreen } from '@/screens/commissioner/help/LearnMoreScreen'
import { DraftSalaryCapScreen } from '../auction/DraftSalaryCapScreen'
import { DraftBoardScreen } from '../board/DraftBoardScreen'
import { DraftChatScreen } from '../chat/DraftChatScreen'
import { createDraftTabStack } from '../frame/createDraftTabStack'
import { DraftPlayersScreen } from '../players/DraftPlayersScreen'
import { DraftQueueScreen } from '../queue/DraftQueueScreen'
import { DraftRosterScreen } from '../roster/DraftRosterScreen'

/**
 * React Native's bundler turns a required image into a number, which stands for the asset.
 */
interface Icon {
  readonly off: number
  readonly on: number
}

interface DraftTab {
  readonly component: ComponentType
  readonly icon: Icon
  readonly name: string
  /** The tab's first screen, whose title is the tab's label. */
  readonly screen: string
}

/**
 * `Name` ties the map to its navigator, so the compiler rejects screens that belong to another
 * one. The first key becomes `screen`: string keys like these keep the order in which they are
 * written, so reordering a map can change the tab's label.
 */
const tab = <Name extends Navigator>(
  name: Name,
  icon: Icon,
  screens: ScreensOf<ScreenIn<Name>>,
): DraftTab => ({
  component: createDraftTabStack<Name>(screens),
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
  { 'draft-chat': DraftChatScreen },
)

const ROSTER = tab(
  NAVIGATORS.DRAFT_ROSTER,
  {
    off: require('../../../../assets/images/icon-team--off.png'),
    on: require('../../../../assets/images/icon-team--on.png'),
  },
  { 'draft-roster': DraftRosterScreen },
)

const AUCTION = tab(
  NAVIGATORS.DRAFT_AUCTION,
  {
    off: require('../../../../assets/images/icon-auction--off.png'),
    on: require('../../../../assets/images/icon-auction--on.png'),
  },
  { 'draft-auction': DraftSalaryCapScreen },
)

const BOARD = tab(
  NAVIGATORS.DRAFT_BOARD,
  {
    off: require('../../../../assets/images/icon-board--off.png'),
    on: require('../../../../assets/images/icon-board--on.png'),
  },
  { 'draft-board': DraftBoardScreen },
)

/**
 * The list has to stay ahead of `draft-learn-more`, or the tab would take its label from the help
 * screen.
 */
const PLAYERS = tab(
  NAVIGATORS.DRAFT_PLAYERS,
  {
    off: require('../../../../assets/images/icon-players--off.png'),
    on: require('../../../../assets/images/icon-players--on.png'),
  },
  {
    'draft-players': DraftPlayersScreen,
    'draft-learn-more': shapedBy(helpOf(statDescriptions), LearnMoreScreen),
  },
)

const QUEUE = tab(
  NAVIGATORS.DRAFT_QUEUE,
  {
    off: require('../../../../assets/images/icon-queue--off.png'),
    on: require('../../../../assets/images/icon-queue--on.png'),
  },
  { 'draft-queue': DraftQueueScreen },
)

/** The tabs of the draft room, which opens on the middle one. */
export const draftTabsOf = (format: string) => {
  // Any format other than the salary cap gets the board. `initial` and the list share this value,
  // so the first tab shown is always in the list: a salary cap draft opens on AUCTION, between
  // ROSTER and PLAYERS.
  const middle = format === draftFormat.salaryCap ? AUCTION : BOARD
  return { initial: middle.name, tabs: [CHAT, ROSTER, middle, PLAYERS, QUEUE] }
}
