/*
 * Draws a headline, a description, a sign-in button and a footnote on data rates over a stadium
 * picture. Phones and tablets share this structure and differ only in the picture and two styles,
 * which `LOOK` holds.
 */
import { View } from 'react-native'
import { ImageBackground } from '@/components/imageBackground/ImageBackground'
import { Text } from '@/components/text/Text'
import { i18nService } from '@/i18n/i18nService'
import { isTablet } from '@/platform/system/device'
import { ProviderButton } from './ProviderButton'
import { watchScreenStyles as styles } from './watchScreenStyles'

/**
 * Chosen once, when the module loads, so `isTablet()` must be able to answer by then. Each
 * `require` has its path written out, because the bundler finds images only by literal paths.
 */
const LOOK = isTablet()
  ? {
      content: styles.tabletContentContainer,
      source: require('../../../assets/images/stadium--tablet.png'),
      style: styles.tabletLandingContainer,
    }
  : {
      content: styles.contentContainer,
      source: require('../../../assets/images/stadium--phone.png'),
      style: styles.landingContainer,
    }

/** Stands in the picture's place while nothing plays, and says what would bring more. */
export const Landing = () => (
  <ImageBackground source={LOOK.source} style={LOOK.style}>
    <View style={LOOK.content}>
      <Text accessibilityRole="header" style={styles.headlineText}>
        {i18nService.t('watchScreen.streamLiveGames')}
      </Text>
      <Text style={styles.bodyText}>{i18nService.t('watchScreen.streamLiveGamesDescription')}</Text>
      <ProviderButton />
      <Text style={styles.footnoteText}>{i18nService.t('watchScreen.dataRatesMayApply')}</Text>
    </View>
  </ImageBackground>
)
