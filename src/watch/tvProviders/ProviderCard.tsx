/*
 * Draws one provider as a card that can be pressed, with a logo if there is an address for it. The
 * name is the accessibility label in both cases, so a card with only a picture can still be
 * announced.
 */
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/card/Card'
import { Image } from '@/components/image/Image'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { usesPicker } from './providerLists'
import type { TvProvider } from './tvProvider'

interface Props {
  readonly onPress: () => void
  readonly provider: TvProvider
}

/** A provider's logo, or the name if there is no logo. */
export const ProviderCard = ({ onPress, provider }: Props) => {
  const { logo, logoUrl, name } = provider
  // `||` rather than `??`, so that an empty `logo` also gives way to `logoUrl`.
  const uri = logo || logoUrl
  return (
    <Card accessibilityLabel={name} onPress={onPress}>
      <View style={styles.box}>
        {uri ? (
          <Image
            resizeMode="contain"
            source={uri}
            style={styles.logo}
            useSourceDirectly={usesPicker()}
          />
        ) : (
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        )}
      </View>
    </Card>
  )
}

/**
 * The fixed height keeps cards with a logo and cards with a name equally tall. A logo of 24 in a
 * box of 40 leaves 8 above and below.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', height: 40, justifyContent: 'center', paddingHorizontal: 8 },
  logo: { height: 24, width: 90 },
  name: { ...LETTERING.strongText, color: COLORS.MINE_SHAFT },
})
