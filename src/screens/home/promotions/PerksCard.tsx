/*
 * Draws a card that leads to the prizes, with its texts, picture and address taken from the app's
 * configuration. `connector` reads these from the store, together with the user's id and whether a
 * league has drafted. The card draws from `perks` alone and hands the other props to `openPerks`
 * when the button is pressed.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { Card } from '@/components/card/Card'
import { CardItem } from '@/components/card/CardItem'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { LETTERING } from '@/components/theme/lettering'
import { getPerksConfig } from '@/config/bootstrap/selectors'
import { isLeaguePostDraft } from '@/domain/league/roles'
import { getLeagues } from '@/domain/league/selectors'
import { openPerks } from '@/navigation/perks'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'

/**
 * `connect` compares props by identity, so an equal but newly built object would redraw the card
 * after changes elsewhere in the store.
 */
const getPerks = keptView(getPerksConfig)

/**
 * One league past its draft is enough for `hasDrafted`; without leagues it is false. As `connect`
 * gets no second argument, it adds `dispatch` to the props, which therefore is part of `visitor`
 * too.
 */
const connector = connect(({ configState, leagueState, userState }: RootState) => ({
  hasDrafted: getLeagues(leagueState).some((league) => isLeaguePostDraft({ league })),
  perks: getPerks(configState),
  userId: getUserId(userState),
}))

/** Promotes the prizes that users can win. */
export const BasePerksCard = ({ perks, ...visitor }: ConnectedProps<typeof connector>) => {
  const { bodyText, buttonText, image, title, url } = perks
  // Without an address the button would have nothing to open, so the whole card is left out.
  if (!url) return null
  return (
    <Card testID="perksCard">
      {image ? <Image source={image} style={styles.image} /> : null}
      <CardItem padding={16}>
        <View style={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.body}>{bodyText}</Text>
          <Button
            accessibilityLabel="See all prizes"
            onPress={() => openPerks(perks, visitor)}
            tertiary
            uppercase
          >
            {buttonText}
          </Button>
        </View>
      </CardItem>
    </Card>
  )
}

export const PerksCard = connector(BasePerksCard)

const styles = StyleSheet.create({
  image: { borderTopLeftRadius: 8, borderTopRightRadius: 8, height: 210, width: '100%' },
  content: { gap: 8 },
  title: LETTERING.title,
  body: { ...LETTERING.text, marginBottom: 8 },
})
