/*
 * Draws the card that tells the user how early or late their pick was, with both rounds, an ad and
 * a close button. The parts are built once and then arranged for a tablet or a phone. The card
 * runs its own countdown but doesn't remove itself: the button and the timer both call `onClose`,
 * and the parent takes the alert away.
 */
import { useEffect, useEffectEvent } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { Card } from '@/components/card/Card'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import type { PickEvaluationAlert } from '@/domain/draftPicks/draftPicksSlice'
import { isTablet } from '@/platform/system/device'
import { readAsAlert } from '@/platform/system/screenReader'
import { verdictOf } from './pickEvaluatorVerdicts'

interface Props {
  readonly alert: PickEvaluationAlert
  readonly onClose: () => void
}

/** A verdict on a pick. It closes after `alert.timeout`. */
export const PickEvaluationCard = ({ alert, onClose }: Props) => {
  // The parent passes a new `onClose` on each render. Reading it through an effect event keeps it
  // out of the dependencies below, so a render doesn't start the countdown again, and the timer
  // still calls the newest function.
  const close = useEffectEvent(onClose)
  useEffect(() => {
    const timer = setTimeout(() => close(), alert.timeout)
    // Stops the countdown when the card goes early, for example by its button, so that `onClose`
    // isn't called again later.
    return () => clearTimeout(timer)
  }, [alert.timeout])

  // The value is the average round minus the round of the pick: 3 − 1 = 2 is two rounds early, and
  // a negative value is late.
  const { message, title } = verdictOf(alert.compareDraftRoundValue)
  const heading = <Text style={styles.title}>{title}</Text>
  const closeButton = (
    <Pressable accessibilityLabel="Close" onPress={onClose} role="button" style={styles.close}>
      <Icon color={COLORS.MINE_SHAFT} name={ICON_TYPES.VUZAZAD_CLOSE} size={16} />
    </Pressable>
  )
  const rounds = (
    <View style={styles.rounds}>
      <Round label="Avg Draft Round" round={alert.averageDraftRound} />
      <Round label="Round You Picked" round={alert.currentDraftRound} />
    </View>
  )
  // Mock drafts and real ones use different ad units; the targeting is the same for both.
  const ad = (
    <View style={styles.ad}>
      <Bling
        adUnitId={alert.mockDraft ? '/mockdraft/landing' : '/draft/landing'}
        customTargeting={{ slot: 'pickeval-spon', title: 'pick-evaluator' }}
        draftPickAlert
        renderImmediately
      />
    </View>
  )
  // On a tablet everything stands in one row, with the button last. On a phone the parts are
  // stacked, and the button shares the first line with the title.
  return (
    <View {...readAsAlert} style={styles.place}>
      <Card backgroundColor={COLORS.WHITE} raised rounded>
        {isTablet() ? (
          <View style={styles.wide}>
            <View style={styles.texts}>
              {heading}
              <Text style={styles.message}>{message}</Text>
            </View>
            {rounds}
            {ad}
            {closeButton}
          </View>
        ) : (
          <View style={styles.narrow}>
            <View style={styles.top}>
              {heading}
              {closeButton}
            </View>
            <Text style={styles.message}>{message}</Text>
            {rounds}
            {ad}
          </View>
        )}
      </Card>
    </View>
  )
}

/**
 * May stand below the card that uses it, because the card is rendered after the whole module has
 * run.
 */
const Round = ({ label, round }: { readonly label: string; readonly round: number }) => (
  <View style={styles.round}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.figure}>{round}</Text>
  </View>
)

/**
 * The boxes for the rounds have a fixed width, so together with their gap they take 145 + 8 + 145
 * = 298.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'center', marginBottom: 32, marginHorizontal: 16 },
  narrow: { gap: 12, padding: 16 },
  wide: { alignItems: 'center', flexDirection: 'row', gap: 16, padding: 16 },
  top: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  texts: { maxWidth: 327 },
  ad: { alignSelf: 'center' },
  title: { ...LETTERING.heading, color: COLORS.MIDNIGHT, flexShrink: 1 },
  message: { ...LETTERING.text, color: COLORS.MINE_SHAFT },
  rounds: { flexDirection: 'row', gap: 8, justifyContent: 'center' },
  round: {
    alignItems: 'center',
    backgroundColor: rgba(COLORS.BLACK, 0.04),
    borderRadius: 8,
    height: 72,
    justifyContent: 'center',
    width: 145,
  },
  label: { ...LETTERING.strongCaption, color: COLORS.MINE_SHAFT },
  figure: {
    alignSelf: 'stretch',
    color: COLORS.MIDNIGHT,
    fontFamily: FONTS.TITILLIUM_WEB_BOLD_ITALIC,
    fontSize: 32,
    lineHeight: 40,
    textAlign: 'center',
  },
  close: {
    alignItems: 'center',
    backgroundColor: COLORS.GALLERY,
    borderRadius: 8,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
})
