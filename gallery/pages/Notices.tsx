/*
 * Shows banners, headers, messages, labels, trophies and error views with fixed props. The tables
 * above the component drive the repeated samples, and their texts serve as React keys, so they
 * must differ within a table. The site message gets async functions that resolve at once, which
 * lets it run here without storage. Error is imported as ErrorView so that it doesn't hide
 * JavaScript's own Error.
 */
import { StyleSheet, View } from 'react-native'
import { Bling } from '@/components/ads/Bling'
import { BaseDraftAlert } from '@/components/draftAlert/DraftAlert'
import { Error as ErrorView } from '@/components/errorView/ErrorView'
import { failureView } from '@/components/errorView/failureView'
import { TeamHeader } from '@/components/feedCards/TeamHeader'
import { navigationStyles } from '@/components/header/navigationStyles'
import { Label } from '@/components/label/Label'
import { Trophy } from '@/components/leagueCard/Trophy'
import { NavBar } from '@/components/navBar/NavBar'
import { HyperText } from '@/components/siteMessage/HyperText'
import { BaseSiteMessage } from '@/components/siteMessage/SiteMessage'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { Page, Specimen } from '../Page'
import { picture } from '../picture'

/**
 * Each row holds the specimen's name, a key of navigationStyles for the title and the props of the
 * bar. Without as const the key would widen to string and could no longer be checked against those
 * styles.
 */
const BARS = [
  ['Header', 'headerTitleDark', {}],
  ['Header, dark', 'headerTitleLight', { dark: true }],
  ['Header, premium', 'headerTitleLight', { premium: true }],
  ['Header in a colour of its own', 'headerTitleDark', { backgroundColor: COLORS.JADE }],
] as const

/**
 * The text is both the label's content and its key; the object is spread into Label, so an empty
 * one shows the default look.
 */
const LABELS = [
  ['BENCH', {}],
  ['LIVE', { danger: true }],
  ['FINAL', { dark: true }],
  ['IR', { small: true }],
  ['WON', { success: true }],
] as const

const PLACES = ['first', 'second', 'third'] as const

/**
 * The link is markup inside the string. The site message and the HyperText sample get this same
 * text, so an edit changes both.
 */
const DOWNTIME =
  'Lineups can’t be changed on Tuesday from 3 to 4. <a href="https://league.test/help" title="Help">Read why</a>'

/**
 * 600,000 milliseconds are ten minutes: a module loaded at 12:00 UTC gives 12:10 UTC. It is
 * computed once, on load, so rendering again doesn't push the draft further away.
 */
const IN_TEN_MINUTES = new Date(Date.now() + 600_000).toISOString()

/**
 * Given to both error views after the spread of failureView, so it replaces a handler that might
 * come from there.
 */
const nothing = () => undefined

/** Banners, error views and other notices. */
export const Notices = () => (
  <Page>
    <Specimen name="Banner" wide>
      <Bling adUnitId="/home" banner />
    </Specimen>
    {BARS.map(([name, title, look]) => (
      <Specimen key={name} name={name}>
        <View style={styles.bar}>
          <NavBar {...look}>
            <Text style={navigationStyles[title]}>Standings</Text>
          </NavBar>
        </View>
      </Specimen>
    ))}
    <Specimen name="A message to all users">
      <View style={styles.message}>
        <BaseSiteMessage
          dismissSiteMessage={async () => undefined}
          getDismissedSiteMessages={async () => ({ type: '' })}
          hasDismissed
          message={DOWNTIME}
        />
      </View>
    </Specimen>
    <Specimen name="A draft is near">
      <BaseDraftAlert draftDate={IN_TEN_MINUTES} leagueId="7" />
    </Specimen>
    <Specimen name="A text with a link">
      <HyperText>{DOWNTIME}</HyperText>
    </Specimen>
    <Specimen name="Labels">
      <View style={styles.row}>
        {LABELS.map(([text, look]) => (
          <Label key={text} {...look}>
            {text}
          </Label>
        ))}
      </View>
    </Specimen>
    <Specimen name="Trophies">
      <View style={styles.row}>
        {PLACES.map((place) => (
          <Trophy key={place} place={place} size={36} />
        ))}
      </View>
    </Specimen>
    <Specimen name="A team and its action">
      <TeamHeader
        avatarImageUrl={picture('teams/7')}
        managerAction="receives"
        managerName="Nora Vale"
        teamName="The Very Long Name of a Team That Nobody Can Say"
      />
    </Specimen>
    <Specimen name="Offline">
      <ErrorView {...failureView(true)} onPress={nothing} />
    </Specimen>
    <Specimen name="Something failed">
      <ErrorView {...failureView(false)} onPress={nothing} />
    </Specimen>
  </Page>
)

/**
 * The row style serves labels and trophies alike. Three trophies 36 wide with two gaps of 8 take
 * 124.
 */
const styles = StyleSheet.create({
  bar: { height: 56 },
  message: { height: 128 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
})
