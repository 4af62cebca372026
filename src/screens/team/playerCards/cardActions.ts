import type { AccessibilityActionEvent } from 'react-native'
import { pressAreaButton } from '@/components/button/pressArea'
import { formatPoints } from '@/domain/points/points'
import type { MyTeamPlayerCardProps } from './playerCardState'

type Handler = (() => void) | undefined

/** A place in the lineup or a free agent, with the handlers for the card and its buttons. */
export interface CardHandlers {
  readonly basePlayerProps: MyTeamPlayerCardProps
  /** A free agent can be added, but not moved. */
  readonly freeAgent?: boolean | undefined
  readonly onCancelButtonPress?: Handler
  readonly onCardPress?: Handler
  readonly onSlotButtonPress?: Handler
  /** The user doesn't manage this team. */
  readonly opponent?: boolean | undefined
}

/**
 * What the user can do with a place. After the draft, their own places are locked if they can't be
 * changed.
 */
export const getCardActions = ({
  basePlayerProps: { postdraft },
  freeAgent,
  onCancelButtonPress,
  onSlotButtonPress,
  opponent,
}: CardHandlers) => {
  const onCancel = opponent ? undefined : onCancelButtonPress
  const mayMove = postdraft && !opponent && !freeAgent
  const onSwap = mayMove ? onSlotButtonPress : undefined
  return { isLocked: mayMove && !onCancel && !onSwap, onCancel, onSwap }
}

export type CardActions = ReturnType<typeof getCardActions>

/** Rounds the points, because sums can be inexact, such as 17.900000000000002. */
const writePoints = (points: number, what: string) =>
  points ? `${Number(formatPoints(points))} ${what}` : ''

const describe = ({ player, points, slotName }: MyTeamPlayerCardProps) => {
  if (!player) return `${slotName ?? ''} Empty`
  const actual = writePoints(points.actual, 'Points,')
  return [
    player.shortName,
    player.position,
    player.qorTeamAbbr ?? '',
    player.injuryStatus && `, ${player.injuryStatus}`,
    actual && `, ${actual}`,
    writePoints(points.projected, 'Projected Points'),
  ].join(' ')
}

/**
 * Accessibility props for the player's name. Screen readers also read his position, club and points
 * there, and can open his profile, move him or cancel the move.
 */
export const getCardVoice = (card: CardHandlers) => {
  const { isLocked, onCancel, onSwap } = getCardActions(card)
  const { basePlayerProps, onCardPress } = card
  const actions = [
    { name: 'activate', label: 'View Profile', run: onCardPress },
    { name: 'cancel', label: 'Cancel', run: onCancel },
    { name: 'swap', label: 'Swap', run: onSwap },
  ].filter(({ run }) => run)
  return {
    ...(onCardPress && pressAreaButton(onCardPress)),
    accessible: true,
    accessibilityActions: actions.map(({ label, name }) => ({ label, name })),
    accessibilityLabel: `${describe(basePlayerProps)}${isLocked ? ' Locked' : ''}`,
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      actions.find(({ name }) => name === nativeEvent.actionName)?.run?.(),
  }
}

export type CardVoice = ReturnType<typeof getCardVoice>
