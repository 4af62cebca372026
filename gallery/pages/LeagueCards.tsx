/*
 * Shows the same league's card once for each entry of MOMENTS, with fixed names and logo and the
 * entry's props laid over them. One more card has a working switch, whose state also chooses its
 * text. The other cards' handlers do nothing, so pressing them changes no state on this page.
 */
import { type ComponentProps, useState } from 'react'
import { LeagueCard } from '@/components/leagueCard/LeagueCard'
import { FALLBACK_TEAMS_2018 } from '@/forOtherApps/realLeague/fallbackClubs'
import { Page, Specimen } from '../Page'

/**
 * Taken from the component itself, so a prop renamed or retyped in LeagueCard shows up as a type
 * error in the samples.
 */
type Look = ComponentProps<typeof LeagueCard>

const nothing = () => undefined

/**
 * Index 3 is the fourth team; with a shorter list this is undefined, and the cards get no logo
 * URL.
 */
const logoImageUrl = FALLBACK_TEAMS_2018[3]?.logoUrl

/**
 * The base for three moments. Later keys win, so 'Out of the playoffs' spreads this first and then
 * turns rank 3 into 11.
 */
const IN_SEASON: Look = {
  leftButtonText: 'League',
  onLeftButtonPress: nothing,
  onRightButtonPress: nothing,
  rank: 3,
  rightButtonText: 'Matchup',
}

/** A league's card at each point of the season. */
const MOMENTS: Readonly<Record<string, Look>> = {
  'Too few teams': { buttonText: 'Invite Friends', onButtonPress: nothing },
  'Before an offline draft': { buttonText: 'Draft Settings', onButtonPress: nothing },
  'Before the draft': { detailText: 'Live Draft: Sep 02, 7:30 PM EDT' },
  'During the draft': { buttonText: 'Enter Draft', onButtonPress: nothing, urgent: true },
  'In season': IN_SEASON,
  Playoffs: { ...IN_SEASON, tag: 'Playoffs' },
  'Out of the playoffs': { ...IN_SEASON, rank: 11, tag: 'Out of Playoffs' },
  Champion: { place: 1, trophyIcon: 'first', trophyText: 'LEAGUE CHAMPION' },
  Second: { place: 2, trophyIcon: 'second', trophyText: '2ND PLACE' },
  Third: { place: 3, trophyIcon: 'third', trophyText: '3RD PLACE' },
  'Off the podium': {
    detailText: 'You finished in 7th place. Next year is your year!',
    place: 7,
  },
  "Last season's league": { buttonText: 'Activate League', disabled: true, onButtonPress: nothing },
  "Last season's league, with another commissioner": {
    buttonText: 'Remind Commissioner to Activate',
    disabled: true,
    onButtonPress: nothing,
  },
}

/**
 * The card doesn't own the switch position: onToggleValueChange stores it here, and the next
 * render sends it back as toggleValue together with the matching sentence.
 */
const AutopickEntry = () => {
  const [isReady, setIsReady] = useState(false)
  return (
    <LeagueCard
      detailText={
        isReady
          ? 'We’ll draft your team overnight.'
          : 'Turn this on, and we’ll draft your team overnight.'
      }
      leagueName="Awaiting Draft"
      onToggleValueChange={setIsReady}
      teamName="Fourth and Long"
      toggleLabelText="Ready to Draft"
      toggleValue={isReady}
    />
  )
}

/**
 * The look is spread last, so an entry of MOMENTS can replace a shared prop such as teamName.
 */
export const LeagueCards = () => (
  <Page>
    {Object.entries(MOMENTS).map(([moment, look]) => (
      <Specimen key={moment} name={moment}>
        <LeagueCard
          leagueName="Harbor Street League"
          logoImageUrl={logoImageUrl}
          onPress={nothing}
          teamName="Turf Monsters"
          {...look}
        />
      </Specimen>
    ))}
    <Specimen name="A team that waits for an automatic draft">
      <AutopickEntry />
    </Specimen>
  </Page>
)
