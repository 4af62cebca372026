/*
 * Draws a card with a heading, a text and one button per entry of WISHES. A press opens the player
 * list with the card's slot and the entry's sort already set, so finding a starter passes
 * starterPointsPercentChange as initialSort.
 */
import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { Text } from '@/components/text/Text'
import { i18nService } from '@/i18n/i18nService'
import { onSeeAllPlayersPress } from './dashboardPresses'

/**
 * The order here is the order of the buttons. The sort is also the React key, so no two entries
 * may share one. The const assertion keeps labels and sorts as literal types instead of plain
 * strings.
 */
const WISHES = [
  { label: 'velora.dashboard.findStarter', sort: 'starterPointsPercentChange' },
  { label: 'velora.dashboard.addBenchDepth', sort: 'benchPointsPercentChange' },
  { label: 'velora.dashboard.getMoreWins', sort: 'teamWinsChange' },
] as const

/** The last card of a slot's suggestions, with links to longer lists. */
export const FilterCard = ({ slotId }: { readonly slotId: string }) => (
  <Card floating raised={false}>
    <CardItem header padding={16}>
      <Text accessibilityRole="header" h3 style={styles.centred}>
        {i18nService.t('velora.dashboard.tryRestOfSeason')}
      </Text>
    </CardItem>
    <CardItem body padding={16}>
      <Text body style={styles.centred}>
        {i18nService.t('velora.dashboard.restOfSeasonLists')}
      </Text>
    </CardItem>
    <CardItem footer padding={16}>
      <View style={styles.buttons}>
        {WISHES.map(({ label, sort }) => (
          <Button
            accessibilityLabel={i18nService.t(label)}
            key={sort}
            onPress={() => onSeeAllPlayersPress({ initialPositionId: slotId, initialSort: sort })}
            semigray
          >
            {i18nService.t(label)}
          </Button>
        ))}
      </View>
    </CardItem>
  </Card>
)

const styles = StyleSheet.create({ buttons: { gap: 8 }, centred: { textAlign: 'center' } })
