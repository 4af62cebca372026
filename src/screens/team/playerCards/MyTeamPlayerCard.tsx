import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { ConcernedContext, namedGroup } from '@/components/button/concernedButtons'
import { pressArea } from '@/components/button/pressArea'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import type { PlayerAvatar } from '@/components/player/PlayerAvatar'
import type { PlayerDetail } from '@/domain/player/selectors'
import { AnimatedOverlay } from './AnimatedOverlay'
import { BaseMyTeamPlayerCard } from './BaseMyTeamPlayerCard'
import { type CardHandlers, getCardActions, getCardVoice } from './cardActions'
import { isAlarming } from './cardLook'
import { EmptyPlace, UndraftedPlace } from './EmptyPlace'
import { MyTeamPlayerCardBody } from './MyTeamPlayerCardBody'
import { MyTeamPlayerCardFooter } from './MyTeamPlayerCardFooter'
import { MyTeamPlayerCardItem } from './MyTeamPlayerCardItem'

interface Props
  extends CardHandlers,
    Pick<ComponentProps<typeof PlayerAvatar>, 'adConfig' | 'analytics'> {
  readonly debounceTime?: number | undefined
  /** Key of the screen that holds the card. */
  readonly fromScreen?: string | undefined
  readonly hidePlayerRank?: boolean | undefined
  /** The optimizer has just filled this place, or a refresh has found a new player in it. */
  readonly optimized?: boolean | undefined
  /** All players of the list, to play their stories one after the other. */
  readonly playerIds?: readonly string[] | undefined
  /** Whether the user is changing this place. */
  readonly selected?: boolean | undefined
  /** The user has just moved or added the player in this place. */
  readonly swapped?: boolean | undefined
}

const FilledPlace = (card: Props & { readonly player: PlayerDetail }) => {
  const { basePlayerProps, optimized, player, selected, swapped } = card
  const { bye, game, ingame, points, postgame, pregame, starter } = basePlayerProps
  const state = {
    ...basePlayerProps,
    cancelled: game?.gameType === 'CANCELLED',
    selected,
    zeroProjectedPts: points.projected === 0,
  }
  const awaitsGame = starter && (bye || pregame) && !ingame && !postgame
  return (
    <BaseMyTeamPlayerCard {...state} raised={Boolean(selected || awaitsGame)}>
      <MyTeamPlayerCardItem body card={state}>
        <MyTeamPlayerCardBody
          {...card}
          {...basePlayerProps}
          actions={getCardActions(card)}
          player={player}
          voice={getCardVoice(card)}
        />
      </MyTeamPlayerCardItem>
      <MyTeamPlayerCardItem card={state} footer>
        <MyTeamPlayerCardFooter {...basePlayerProps} alarming={isAlarming(state)} player={player} />
      </MyTeamPlayerCardItem>
      <AnimatedOverlay optimized={optimized} swapped={swapped} />
    </BaseMyTeamPlayerCard>
  )
}

/** A place in a team's lineup with its player, or a free agent. Shows points and buttons. */
export const MyTeamPlayerCard = (card: Props) => {
  const { basePlayerProps, debounceTime, onCardPress } = card
  const { player, postdraft, slotName } = basePlayerProps
  if (!player && !postdraft) return <UndraftedPlace {...card} />
  const name = player ? player.shortName : (slotName ?? '')
  const place = (
    <ConcernedContext value={name}>
      {player ? <FilledPlace {...card} player={player} /> : <EmptyPlace {...card} />}
    </ConcernedContext>
  )
  const group = namedGroup(name)
  if (!onCardPress) return <View {...group}>{place}</View>
  return (
    <TouchableDebounce {...pressArea} {...group} debounceTime={debounceTime} onPress={onCardPress}>
      {place}
    </TouchableDebounce>
  )
}
