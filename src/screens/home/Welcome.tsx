/*
 * Draws the banner that invites the user to join or create a league. The layout context picks the
 * picture and the banner's size, the store supplies the picture, and the translations supply the
 * headlines. The two buttons lead to the press handlers of the join flow. The one prop changes how
 * the join button looks, not what it does.
 */
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Button } from '@/components/button/Button'
import { ImageBackground } from '@/components/imageBackground/ImageBackground'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { i18nService } from '@/i18n/i18nService'
import type { RootState } from '@/store/types'
import {
  onNonParticipatingCreateLeagueButtonPress,
  onNonParticipatingJoinLeagueButtonPress,
} from './joinPresses'

interface Props {
  /**
   * While the lobby is open, the join button gives up its primary look and takes the same
   * reversed, secondary style as the create button.
   */
  readonly isLiveDraftLobbyOpen: boolean
}

/** Invites the user to join or create a league. Headlines and picture come from the server. */
export const Welcome = ({ isLiveDraftLobbyOpen }: Props) => {
  const { isTablet } = useContext(LayoutContext)
  // The key ends in "tablet" or "mobile", so each layout has a picture of its own. The selector is
  // created anew with each render and thus follows isTablet when the layout changes.
  const picture = useSelector(({ configState }: RootState) =>
    getBootstrapByKey({
      configState,
      key: `upsell.hero.image.${isTablet ? 'tablet' : 'mobile'}`,
    }),
  )
  return (
    <ImageBackground source={picture} style={[styles.banner, isTablet && styles.tabletBanner]}>
      <View style={styles.content}>
        <Text accessibilityRole="header" style={styles.headline}>
          {i18nService.t('upsell.hero.headline')}
        </Text>
        <Text style={styles.subHeadline}>{i18nService.t('upsell.hero.subHeadline')}</Text>
        <Button
          accessibilityLabel="Join a free league"
          convert
          onPress={onNonParticipatingJoinLeagueButtonPress}
          reverse={isLiveDraftLobbyOpen}
          secondary={isLiveDraftLobbyOpen}
          uppercase
        >
          {i18nService.t('homeScreen.joinLeague')}
        </Button>
        <View style={styles.secondChoice}>
          <Button
            accessibilityLabel="Create a league"
            onPress={onNonParticipatingCreateLeagueButtonPress}
            reverse
            secondary
            uppercase
          >
            {i18nService.t('homeScreen.createLeague')}
          </Button>
        </View>
      </View>
    </ImageBackground>
  )
}

/**
 * The large top padding pushes the texts below the upper part of the picture. On a phone 450 - 194
 * - 8 = 248 remain for the content, on a tablet 576 - 272 - 8 = 296. These are minimum heights, so
 * longer headlines make the banner grow instead of being cut off. The dark background keeps the
 * white texts readable where no picture is drawn. The content is centred and stops growing at 383.
 */
const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    backgroundColor: COLORS.MIDNIGHT,
    minHeight: 450,
    paddingBottom: 8,
    paddingHorizontal: 16,
    paddingTop: 194,
    width: '100%',
  },
  tabletBanner: { minHeight: 576, paddingTop: 272 },
  content: { gap: 12, maxWidth: 383, width: '100%' },
  headline: {
    color: COLORS.WHITE,
    fontFamily: FONTS.QUENTADISPLAYC_BLACK_ITALIC,
    fontSize: 36,
    lineHeight: 40,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  // The default background is hard to see on the picture.
  secondChoice: { backgroundColor: rgba(COLORS.WHITE, 0.24), borderRadius: 8 },
  subHeadline: { ...LETTERING.lead, color: COLORS.WHITE, textAlign: 'center' },
})
