/*
 * Draws the places of a lineup that have no player. Before the draft a place is just its slot's
 * abbreviation and name, and handlers passed to it are ignored. After the draft it reads "Empty",
 * with its lock or buttons from getCardActions and its spoken label from getCardVoice.
 */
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
    <MyTeamPlayerCardItem body card={{ selected }}>
      <Text style={[cardTexts.name, styles.undrafted]}>
        {`${basePlayerProps.slotAbbr ?? ''}: ${basePlayerProps.slotName ?? ''}`.toUpperCase()}
      </Text>
    </MyTeamPlayerCardItem>
    <MyTeamPlayerCardItem card={{ selected }} footer />
  </BaseMyTeamPlayerCard>
)

export const EmptyPlace = (card: Props) => {
  // A missing slotAbbr is passed on as text below, since LineupPlace drops the slot's column for
  // undefined.
  const { postgame, slotAbbr, starter } = card.basePlayerProps
  // The background and both items get the same state, so that their looks agree.
  const state = { ...card.basePlayerProps, selected: card.selected }
  return (
    <BaseMyTeamPlayerCard
      {...state}
      raised={Boolean(starter && !postgame)}
      testID="keeperLeaguePostDraftPlayerCard"
    >
      <MyTeamPlayerCardItem body card={state}>
        <LineupPlace {...getCardActions(card)} slotAbbr={slotAbbr ?? ''} />
        <View {...getCardVoice(card)} style={styles.emptyName}>
          <Text style={cardTexts.name}>Empty</Text>
        </View>
      </MyTeamPlayerCardItem>
      <MyTeamPlayerCardItem card={state} footer />
    </BaseMyTeamPlayerCard>
  )
}

const styles = StyleSheet.create({
  undrafted: { flex: 1, paddingVertical: 16, textAlign: 'center' },
  emptyName: { flex: 1 },
})
