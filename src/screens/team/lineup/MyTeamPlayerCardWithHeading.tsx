/*
 * Draws a player card inside a selected frame, with a heading row above it. The frame and the card
 * inside it are both fed from the same `basePlayerProps`, so they describe the same player.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { BaseMyTeamPlayerCard } from '../playerCards/BaseMyTeamPlayerCard'
import { MyTeamPlayerCard } from '../playerCards/MyTeamPlayerCard'
import { MyTeamPlayerCardItem } from '../playerCards/MyTeamPlayerCardItem'

interface Props extends ComponentProps<typeof MyTeamPlayerCard> {
  /**
   * Taken out before the other props are spread, so it isn't handed on to `MyTeamPlayerCard`.
   */
  readonly headerTitleText: string
}

/** The place that is being changed, under a line that says what to do. */
export const MyTeamPlayerCardWithHeading = ({ headerTitleText, ...card }: Props) => (
  <BaseMyTeamPlayerCard {...card.basePlayerProps} selected testID="teamPlayerCardWithHeading">
    <MyTeamPlayerCardItem header>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.text}>
          {headerTitleText}
        </Text>
      </View>
    </MyTeamPlayerCardItem>
    <MyTeamPlayerCard {...card} />
  </BaseMyTeamPlayerCard>
)

const styles = StyleSheet.create({
  heading: { flex: 1, height: 40, justifyContent: 'center' },
  text: { ...LETTERING.label, letterSpacing: 1, textAlign: 'center' },
})
