import type { AccessibilityActionEvent } from 'react-native'
import { pressAreaButton } from '@/components/button/pressArea'
import { formatPoints } from '@/domain/points/points'
import type { MyTeamPlayerCardProps } from './playerCardState'

type Handler = (() => void) | undefined

/** A place in the lineup, and what the screen lets the user do with it. */
export interface CardHandlers {
  readonly basePlayerProps: MyTeamPlayerCardProps
  /** Nobody's player: he can be added, and has no place to be moved from. */
  readonly freeAgent?: boolean | undefined
  readonly onCancelButtonPress?: Handler
  readonly onCardPress?: Handler
  readonly onSlotButtonPress?: Handler
  /** The user doesn't manage this team. */
  readonly opponent?: boolean | undefined
}

/** What the user may do with a place in the lineup; one where he may do nothing is locked. */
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

/** In figures, without the trace that adding fractions leaves behind. */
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
 * For the words that stand for the whole card: a screen reader hears the card from them, and
 * offers there whatever the card's buttons do.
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
