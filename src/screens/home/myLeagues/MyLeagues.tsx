/*
 * Composes home's section for users with leagues, from the sponsor's ad at the top to the banner
 * at the bottom. The cards and the state of registration come from the parent, so the section
 * draws stored and freshly loaded data in the same way. Its buttons call plain functions that
 * track and navigate, without going through the store. What the parent puts inside appears between
 * the cards and the buttons for more leagues.
 */
import { type PropsWithChildren, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { Button } from '@/components/button/Button'
import { SectionHeader } from '@/components/card/SectionHeader'
import { SectionHeaderRight } from '@/components/card/SectionHeaderRight'
import { SectionHeaderTitle } from '@/components/card/SectionHeaderTitle'
import { LayoutContext } from '@/components/layout/LayoutProvider'
import { COLORS } from '@/components/theme/colors'
import { i18nService } from '@/i18n/i18nService'
import { useHasStarted } from '@/loading/useHasStarted'
import type { Home } from '../getHome'
import { HomeNote } from '../HomeNote'
import {
  onParticipatingCreateLeagueButtonPress,
  onParticipatingJoinLeagueButtonPress,
  onSetLeaguesOrderPress,
} from '../joinPresses'
import { LeagueCards } from './LeagueCards'

/**
 * Common to both ads of the section. Kept outside the component, as only the placeholder's flag
 * depends on rendering.
 */
const AD = { adUnitId: '/home', customTargeting: { title: 'landing' }, viewportTracking: true }

const FULL = 'You have joined the max number of leagues for QOR Razedod. Good luck this season!'

/** The texts only say "free" if `hasRoom`, which is false on phones and in narrow windows. */
const MoreLeagues = ({ hasRoom }: { readonly hasRoom: boolean }) => (
  <View style={styles.buttons}>
    <View style={styles.button}>
      <Button
        accessibilityLabel="Join a free league"
        onPress={onParticipatingJoinLeagueButtonPress}
        tertiary
        uppercase
      >
        {i18nService.t(`homeScreen.${hasRoom ? 'joinFreeLeague' : 'joinLeague'}`)}
      </Button>
    </View>
    <View style={styles.button}>
      <Button
        accessibilityLabel="Create a free league"
        onPress={onParticipatingCreateLeagueButtonPress}
        tertiary
        uppercase
      >
        {i18nService.t(`homeScreen.${hasRoom ? 'createFreeLeague' : 'createLeague'}`)}
      </Button>
    </View>
  </View>
)

/**
 * Takes just these two parts of home's data, so stored cards are enough to draw the section.
 */
type Props = Pick<Home, 'cards' | 'registration'>

/** The user's leagues, messages about them, and buttons to join or create more. */
export const MyLeagues = (props: PropsWithChildren<Props>) => {
  const { cards, children, registration } = props
  // The longer button texts need a tablet whose window isn't compact: a tablet in a narrow split
  // view gets the short ones, just like a phone.
  const { formFactor, isTablet } = useContext(LayoutContext)
  // Before start-up has ended, the user's consent to ads isn't known.
  const ad = { ...AD, showPlaceholder: !useHasStarted() }
  // The button for the order appears from two leagues on, as one league has nothing to sort.
  // Registration decides what follows the cards: "open" gives the buttons, "full" gives the note,
  // and any other value gives neither. The banner's format follows the device, so exactly one of
  // its two flags is true.
  return (
    <>
      <View style={styles.sponsor}>
        <Bling {...ad} spon />
      </View>
      <SectionHeader>
        <SectionHeaderTitle>{i18nService.t('homeScreen.myLeagues')}</SectionHeaderTitle>
        {cards.leagueCount > 1 ? (
          <SectionHeaderRight width={120}>
            <Button
              accessibilityHint="Set the order in which you would like the leagues to be displayed"
              accessibilityLabel="Set order"
              onPress={onSetLeaguesOrderPress}
              text
            >
              {i18nService.t('homeScreen.setOrder')}
            </Button>
          </SectionHeaderRight>
        ) : null}
      </SectionHeader>
      <View style={styles.cards}>
        <LeagueCards {...cards} />
      </View>
      {children}
      {registration === 'open' ? (
        <MoreLeagues hasRoom={isTablet && !formFactor.compactWidth} />
      ) : null}
      {registration === 'full' ? (
        <View style={styles.note}>
          <HomeNote>{FULL}</HomeNote>
        </View>
      ) : null}
      <View style={styles.banner}>
        <Bling {...ad} banner={!isTablet} banner2={isTablet} />
      </View>
    </>
  )
}

/**
 * The sponsor's row has a fixed height of 46, so the header and the cards below don't move when
 * the ad arrives.
 */
const styles = StyleSheet.create({
  sponsor: { height: 46, justifyContent: 'center' },
  cards: { paddingTop: 8 },
  buttons: { flexDirection: 'row', gap: 8, paddingTop: 16 },
  // On the grey page, the default background would look disabled.
  button: { backgroundColor: COLORS.WHITE, borderRadius: 8, flex: 1 },
  note: { paddingTop: 16 },
  banner: { paddingTop: 16 },
})
