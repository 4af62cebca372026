/*
 * Shows the champion's logo above two centred lines of congratulations. The component is memoized
 * and takes plain strings, so a parent's render with equal props doesn't reach it.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { defaultAvatarImageUrlLarge } from '@/config/constants/defaultPictures'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { isolateName } from '@/util/isolateName'

interface Props {
  /**
   * Optional; when left out, the sentence is filled with an empty string in its place.
   */
  readonly season?: string | undefined
  readonly teamLogoUrl: string
  readonly teamName: string
}

/** Congratulates the league's champion. */
export const Champion = memo(({ season = '', teamLogoUrl, teamName }: Props) => {
  // `memo` skips renders when the props are equal, and a new language doesn't alter the props. The
  // hook gives the component its own reason to render again.
  useLanguage()
  // An empty logo falls back to the default picture, which is why `||` is used and not `??`.
  return (
    <View style={styles.container}>
      <Avatar size={96} source={teamLogoUrl || defaultAvatarImageUrlLarge} />
      <Text style={styles.congratulations}>
        {i18nService.t('leagueStandingsScreen.congratulations').toUpperCase()}
      </Text>
      <Text style={styles.champion}>
        {i18nService.t('leagueStandingsScreen.toTheLeagueChampion', {
          season,
          teamName: isolateName(teamName),
        })}
      </Text>
    </View>
  )
})

const styles = StyleSheet.create({
  container: { alignItems: 'center', gap: 8, padding: 16 },
  congratulations: {
    color: COLORS.SCORPION,
    fontFamily: FONTS.QUENTADISPLAYC_BLACK_ITALIC,
    fontSize: 32,
    lineHeight: 40,
    textAlign: 'center',
  },
  champion: { ...LETTERING.lead, textAlign: 'center' },
})
