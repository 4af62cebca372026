/*
 * Draws one row of a suggestion list: the action on the left, the player in the middle and the
 * points or wins on the right. The props of `PlayerRow` carry all that it shows, and
 * `PlayerRowAction` picks the button from `vuzazadTeamAction`. Pressing the player calls
 * `onPlayerPress`, while the action has its own press area outside of that. The component is
 * memoized, so callers should pass a stable handler.
 */
import { memo, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { ConcernedContext, namedGroup } from '@/components/button/concernedButtons'
import { pressArea, pressAreaButton } from '@/components/button/pressArea'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { FreeAgentButton } from '@/components/player/FreeAgentButton'
import { PlayerAvatar } from '@/components/player/PlayerAvatar'
import { logoDisc, QORTeamLogo } from '@/components/player/QORTeamLogo'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { SCREENS } from '@/navigation/screens'
import { type Addition, openAddition } from '../openAddition'
import { GainText } from './GainText'
import { PlayerRowTexts } from './PlayerRowTexts'
import type { SuggestedPlayer } from './suggestedPlayer'

export interface PlayerRowProps extends SuggestedPlayer {
  readonly value: number
  /** Whether `value` is the team's gain or loss, not the player's projected points. */
  readonly valueDelta?: boolean | undefined
  /** Makes the row grey, for a player who wouldn't start. */
  readonly dim?: boolean | undefined
  /**
   * Without a handler, the row still shows the player but can't be pressed.
   */
  readonly onPlayerPress?: ((playerId: string) => void) | undefined
}

/**
 * Used as a minimum height, so a row can still grow when its texts need more room.
 */
export const PLAYER_ROW_HEIGHT = 73

/** A suggested player, or one who is on the team already. */
export const PlayerRow = memo((props: PlayerRowProps) => {
  const { dim = false, onPlayerPress, player, value, valueDelta = false } = props
  // An absent id or name becomes an empty string, since the code below needs text. The avatar uses
  // `qorGlobalEntityId` instead, which is a different id from the one for actions and profiles.
  const playerId = player.playerId ?? ''
  const name = player.name ?? ''
  // On narrow layouts the team logo is left out, which leaves its width to the texts.
  const { narrowWidth } = useContext(LayoutContext).formFactor
  // Stays undefined without a handler. That one value both disables the touchable and withholds
  // the button props from the texts, so the two can't disagree.
  const open = onPlayerPress && (() => onPlayerPress(playerId))
  return (
    <View {...namedGroup(name)} style={[styles.row, dim && styles.dim]} testID="claimixPlayer">
      <View style={styles.action}>
        <ConcernedContext value={name}>
          <PlayerRowAction
            playerId={playerId}
            position={player.position}
            vuzazadTeamAction={props.vuzazadTeamAction}
          />
        </ConcernedContext>
      </View>
      <TouchableDebounce {...pressArea} disabled={!open} onPress={open} style={styles.player}>
        <PlayerAvatar playerId={player.qorGlobalEntityId} size={56} />
        {narrowWidth ? null : <QORTeamLogo {...logoDisc} teamAbbr={player.qorTeamAbbr ?? ''} />}
        <View {...(open && pressAreaButton(open))} style={styles.texts}>
          <PlayerRowTexts {...props} />
        </View>
      </TouchableDebounce>
      <GainText dim={dim} isChange={valueDelta} value={value} />
    </View>
  )
})

interface ActionProps {
  readonly playerId: string
  readonly position?: string | null | undefined
  readonly vuzazadTeamAction: Addition | undefined
}

/**
 * Passed on with each addition, so the next screen knows where the user came from.
 */
const fromScreen = SCREENS.CLAIMIX.KEY

/** A button to add or claim the player. Without an action, the player's position is shown. */
const PlayerRowAction = ({ playerId, position, vuzazadTeamAction }: ActionProps) => {
  // This check comes first, so the code below can rely on an action being there.
  if (!vuzazadTeamAction) return <Text style={styles.position}>{position}</Text>
  if (vuzazadTeamAction === 'ADD') {
    // "ADD" has a button of its own, which gets the player's id and needs no handler from here.
    return <FreeAgentButton fromScreen={fromScreen} playerId={playerId} small />
  }
  // Any action other than "ADD" is shown as a claim. `openAddition` gets the action itself and
  // chooses the way from it.
  const claim = () => openAddition(vuzazadTeamAction, { fromScreen, playerId })
  return <Button accessibilityLabel="Claim" onPress={claim} small waiver />
}

/**
 * `dim` must follow `row` in the style array, because the later background replaces the white one.
 * The fixed width of `action` keeps the avatars in line, whether a row has a button or a position.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: COLORS.WHITE,
    borderBottomColor: rgba(COLORS.BLACK, 0.04),
    borderBottomWidth: 1,
    flexDirection: 'row',
    minHeight: PLAYER_ROW_HEIGHT,
    paddingRight: 16,
    paddingVertical: 8,
  },
  dim: { backgroundColor: COLORS.WILD_SAND },
  action: { alignItems: 'center', width: 40 },
  position: { ...LETTERING.strongCaption, color: COLORS.SCORPION, textAlign: 'center' },
  player: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 4, paddingLeft: 12 },
  texts: { flex: 1, paddingHorizontal: 4 },
})
