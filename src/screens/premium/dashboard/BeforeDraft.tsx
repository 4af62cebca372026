/*
 * Draws a promise beside an emblem, then a film or an explaining text, then a button to the mock
 * draft. The film's clip id and captions come from bootstrap settings in the store, and a feature
 * switch must allow it too. When either is lacking, HowARWorksText takes the film's place. The
 * button is disabled while the lobby is closed.
 */
import { Image, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Button } from '@/components/button/Button'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_VELORA_DASHBOARD_VIDEO } from '@/config/features/features'
import { i18nService } from '@/i18n/i18nService'
import type { RootState } from '@/store/types'
import { onMockDraftPress } from './dashboardPresses'
import { HelpButton } from './HelpButton'
import { Story } from './Story'

/**
 * Common start of the three setting keys, as in velora.dashboard.video.title.
 */
const FILM = 'velora.dashboard.video'

/**
 * A hook with one store subscription per key, so the component renders again when the value of
 * that setting changes.
 */
const useSetting = (key: string) =>
  useSelector(({ configState }: RootState) => getBootstrapByKey({ configState, key }))

/** Shown before the league's draft: what the tools do in a draft, and a link to a mock draft. */
export const BeforeDraft = ({ isLobbyOpen }: { readonly isLobbyOpen: boolean }) => {
  // All three settings are read before it is known whether the film is shown, since hooks must run
  // in the same order on each render.
  const clipId = useSetting(`${FILM}.mcpid`)
  const title = useSetting(`${FILM}.title`)
  const subtitle = useSetting(`${FILM}.subtitle`)
  // An empty or absent clip id counts as no film, even with the feature on. The result may be a
  // string, so use it as a condition and don't render it.
  const hasFilm = clipId && FeatureService.shared.isKeyEnabled(FEATURE_VELORA_DASHBOARD_VIDEO)
  // HowARWorksText and styles are constants declared further down. Using them here works because
  // rendering starts after the whole module has run.
  return (
    <View style={styles.container}>
      <View style={styles.promise}>
        <Image
          resizeMode="contain"
          source={require('../../../../assets/images/velora-emblem.png')}
          style={styles.badge}
        />
        <Text style={styles.promiseText}>{i18nService.t('velora.dominateYourLeague')}</Text>
      </View>
      {hasFilm ? (
        <Story dark mcpID={clipId} subtitle={subtitle} title={title} />
      ) : (
        <HowARWorksText />
      )}
      <Button
        accessibilityLabel="Mock Draft"
        cta
        disabled={!isLobbyOpen}
        onPress={onMockDraftPress}
      >
        {i18nService.t('velora.mockDraft')}
      </Button>
    </View>
  )
}

/** Explains the adaptive rank of players in a draft. */
const HowARWorksText = () => (
  <View style={styles.explanation}>
    <View style={styles.titleRow}>
      <Text accessibilityRole="header" style={styles.title}>
        {i18nService.t('velora.dashboard.adaptiveRank')}
      </Text>
      <HelpButton color={COLORS.WHITE} topic="ADAPTIVE_RANK" />
    </View>
    <Text style={styles.subtitle}>{i18nService.t('velora.dashboard.adaptiveRankPurpose')}</Text>
    <Text style={styles.text}>{i18nService.t('velora.dashboard.adaptiveRankDescription')}</Text>
  </View>
)

/**
 * The flex of promiseText gives the text the width left beside the badge, so a long translation
 * wraps instead of leaving the row.
 */
const styles = StyleSheet.create({
  container: { gap: 16 },
  promise: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  badge: { height: 36, width: 36 },
  promiseText: { ...LETTERING.strongLead, color: COLORS.WHITE, flex: 1 },
  explanation: { gap: 8 },
  titleRow: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  title: { ...LETTERING.heading, color: COLORS.WHITE },
  subtitle: { ...LETTERING.lead, color: COLORS.WHITE },
  text: { ...LETTERING.text, color: COLORS.WHITE },
})
