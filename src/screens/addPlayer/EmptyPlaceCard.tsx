/*
 * Draws the choice to add a player without dropping one. The card and its checkbox call the same
 * handler, and the checked state comes from the parent, so nothing is remembered here.
 */
import { StyleSheet } from 'react-native'
import { pressArea } from '@/components/button/pressArea'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { CardItem } from '@/components/card/CardItem'
import { Checkbox } from '@/components/checkbox/Checkbox'
import { BaseSelectablePlayerCard } from '@/components/playerCard/BaseSelectablePlayerCard'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'

interface Props {
  readonly isChosen: boolean
  /**
   * Reports just the press. The owner works out whether it selects or deselects, as `chooseDrop`
   * does for `EMPTY_PLACE`.
   */
  readonly onChoose: () => void
}

/**
 * Shared by the visible text and the checkbox's accessibility label, so the two can't differ.
 */
const TITLE = 'Add to empty slot'

/** An option for teams with room, which don't have to drop anybody. */
export const EmptyPlaceCard = ({ isChosen, onChoose }: Props) => (
  <TouchableDebounce {...pressArea} debounceTime={0} onPress={onChoose} style={styles.card}>
    <BaseSelectablePlayerCard raised>
      <CardItem flexDirection="row" padding={16}>
        <Text style={styles.title}>{TITLE}</Text>
        <Checkbox accessibilityLabel={TITLE} checked={isChosen} onValueChange={onChoose} />
      </CardItem>
    </BaseSelectablePlayerCard>
  </TouchableDebounce>
)

const styles = StyleSheet.create({
  card: { paddingTop: 16 },
  title: { ...LETTERING.strongLead, flex: 1 },
})
