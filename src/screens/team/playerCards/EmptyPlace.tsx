import { StyleSheet, View } from 'react-native'
import { cardTexts } from '@/components/player/cardTexts'
import { Text } from '@/components/text/Text'
import { BaseMyTeamPlayerCard } from './BaseMyTeamPlayerCard'
import { type CardHandlers, getCardActions, getCardVoice } from './cardActions'
import { LineupPlace } from './LineupPlace'
import { MyTeamPlayerCardItem } from './MyTeamPlayerCardItem'

interface Props extends CardHandlers {
  readonly selected?: boolean | undefined
}

/** A place in a league that hasn't drafted yet. */
export const UndraftedPlace = ({ basePlayerProps, selected }: Props) => (
  <BaseMyTeamPlayerCard raised={false} selected={selected} testID="keeperLeaguePlayerCard">
    <MyTeamPlayerCardItem body>
      <Text style={[cardTexts.name, styles.undrafted]}>
        {`${basePlayerProps.slotAbbr ?? ''}: ${basePlayerProps.slotName ?? ''}`.toUpperCase()}
      </Text>
    </MyTeamPlayerCardItem>
    <MyTeamPlayerCardItem footer>
      <View style={styles.emptyFooter} />
    </MyTeamPlayerCardItem>
  </BaseMyTeamPlayerCard>
)

export const EmptyPlace = (card: Props) => {
  const { postgame, slotAbbr, starter } = card.basePlayerProps
  return (
    <BaseMyTeamPlayerCard
      {...card.basePlayerProps}
      raised={Boolean(starter && !postgame)}
      selected={card.selected}
      testID="keeperLeaguePostDraftPlayerCard"
    >
      <MyTeamPlayerCardItem body>
        <View style={styles.empty}>
          <LineupPlace {...getCardActions(card)} slotAbbr={slotAbbr ?? ''} />
          <View {...getCardVoice(card)} style={styles.emptyName}>
            <Text style={cardTexts.name}>Empty</Text>
          </View>
        </View>
      </MyTeamPlayerCardItem>
      <MyTeamPlayerCardItem footer>
        <View style={styles.emptyFooter} />
      </MyTeamPlayerCardItem>
    </BaseMyTeamPlayerCard>
  )
}

const styles = StyleSheet.create({
  undrafted: { flex: 1, paddingVertical: 24, textAlign: 'center' },
  empty: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: 8, minHeight: 72, padding: 8 },
  emptyName: { flex: 1 },
  emptyFooter: { height: 24 },
})
