/*
 * Sets a player of the user's team beside a suggested replacement, each with a value and a button.
 * The action string selects the label and look of the replacement's button through a table, or no
 * button at all. The card keeps no state: presses go to the callbacks, and the owner has to remove
 * the card after a dismissal.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PlayerDetail } from '@/domain/player/selectors'
import { Button } from '../button/Button'
import type { VariantFlags } from '../button/variants'
import { Card } from '../card/Card'
import { CardItem } from '../card/CardItem'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { READABLE } from '../theme/readable'
import { ComparedPlayer } from './ComparedPlayer'

/**
 * `ComparedPlayer` only displays a player, so the id that the callbacks report is added here.
 */
type Player = ComponentProps<typeof ComparedPlayer>['player'] & Pick<PlayerDetail, 'playerId'>
type PlayerId = PlayerDetail['playerId']

interface Props {
  readonly title: string
  readonly subtitle: string
  /** A player of the user's team. */
  readonly starter: Player
  readonly starterValue: string
  /** A better player who is available. */
  readonly replacement: Player
  readonly replacementValue: string
  /** "ADD", "CLAIM" or "CLAIM_BUDGET". Without it, there is no button to get the replacement. */
  readonly vuzazadTeamAction?: string | undefined
  /**
   * Both ids have the same type, so the compiler won't notice if they are swapped. The starter
   * comes first.
   */
  readonly onComparePress: (starterId: PlayerId, replacementId: PlayerId) => void
  /**
   * Passes on the action as received. "CLAIM" and "CLAIM_BUDGET" share a button, and only this
   * string tells the owner which one was meant.
   */
  readonly onReplacePress: (replacement: {
    readonly playerId: PlayerId
    readonly vuzazadTeamAction: string
  }) => void
  readonly onDismissPress: () => void
}

const PLACE_WAIVER = { label: 'Place Waiver', look: { orange: true } }

/**
 * To support another action, add an entry here. Unlike a plain object, a `Map` has no inherited
 * keys that an arbitrary string could match.
 */
const REPLACE_BUTTONS = new Map<string, { label: string; look: VariantFlags }>([
  ['ADD', { label: 'Add Player', look: { green: true } }],
  ['CLAIM', PLACE_WAIVER],
  ['CLAIM_BUDGET', PLACE_WAIVER],
])

/** Suggests a better player than one on the user's team. */
export const ComparisonCard = ({
  onComparePress,
  onDismissPress,
  onReplacePress,
  replacement,
  replacementValue,
  starter,
  starterValue,
  subtitle,
  title,
  vuzazadTeamAction = '',
}: Props) => {
  // Undefined for the default empty string and for an action that isn't in the table. The
  // replacement is then shown without a button, while "Compare" stays.
  const replace = REPLACE_BUTTONS.get(vuzazadTeamAction)
  return (
    <Card floating raised={false} testID="comparisonCard">
      <CardItem header padding={16}>
        <View style={styles.heading}>
          <Text accessibilityRole="header" h3 style={styles.centred}>
            {title}
          </Text>
          <Text detail style={styles.centred}>
            {subtitle}
          </Text>
        </View>
        <View style={styles.close}>
          <Button accessibilityLabel="Close Button" icon onPress={onDismissPress} round>
            <Icon color={COLORS.MINE_SHAFT} name={ICON_TYPES.VUZAZAD_CLOSE} size={24} />
          </Button>
        </View>
      </CardItem>
      <CardItem flexDirection="row" footer padding={16}>
        <View style={styles.players}>
          <ComparedPlayer player={starter} value={starterValue} valueColor={COLORS.BLACK}>
            <Button
              accessibilityLabel="Compare"
              onPress={() => onComparePress(starter.playerId, replacement.playerId)}
              semigray
            >
              Compare
            </Button>
          </ComparedPlayer>
          <ComparedPlayer player={replacement} value={replacementValue} valueColor={READABLE.JADE}>
            {replace && (
              <Button
                {...replace.look}
                accessibilityLabel={replace.label}
                onPress={() =>
                  onReplacePress({ playerId: replacement.playerId, vuzazadTeamAction })
                }
              >
                {replace.label}
              </Button>
            )}
          </ComparedPlayer>
        </View>
      </CardItem>
    </Card>
  )
}

/**
 * Space kept free for the close button, which is positioned absolutely and so takes no room
 * itself. As padding on both sides, it keeps the title centred and clear of the button. As a
 * minimum height, it stops a short heading from making the header too low.
 */
const CLOSE = 40

/**
 * The close button's offsets of 16 equal the padding of the header's `CardItem`.
 */
const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  close: { position: 'absolute', right: 16, top: 16 },
  heading: { minHeight: CLOSE, paddingHorizontal: CLOSE },
  players: { flex: 1, flexDirection: 'row', gap: 16 },
})
