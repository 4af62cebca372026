/*
 * Plays one long journey through the app on a `Phone`, against a league server that is started for
 * the test. After the sign-in, `take` carries out the rows of `JOURNEY` in turn. Each row starts
 * on the screen where the one before it ended, so moving or removing one can break those after it.
 * The first failing step ends the journey.
 */
import { test } from 'node:test'
import { openLeague } from '../e2e/support/league'
import { Phone } from './support/Phone'
import { signIn } from './support/signIn'

const { HERMES = '', SCRIPT = '' } = process.env

// Ads before videos are on only with this developer setting.
const secrets = { root: JSON.stringify({ debugState: { hasVideoAds: true } }) }

/**
 * Not a text to look for on the screen: `take` compares with it and goes back instead of pressing.
 */
const BACK = 'Android’s back button'

/** A step presses `press`, waits until `see` is on the screen, and writes `text` there. */
type Step = readonly [press: string, see: string, text?: string]

const JOURNEY: readonly Step[] = [
  ['Yes to all', 'MY LEAGUES'],
  ['leagueCard', 'STARTERS'],
  ['baseMyTeamPlayerCard', 'Film Room'],
  ['Stats', 'GAME LOGS'],
  [BACK, 'STARTERS'],
  ['MATCHUP', 'MATCHUP HIGHLIGHTS'],
  ['PLAYERS', 'MOST ADDED PLAYERS'],
  ['Search for players by name', 'SEARCH RESULTS'],
  ['Trends', 'TRANSACTIONS'],
  ['gameClockText', 'Film Room'],
  [BACK, 'TRANSACTIONS'],
  ['LEAGUE', 'Standings'],
  ['FEED', 'Post new discussion'],
  ['Post new discussion', 'modal text field', 'Good luck, everybody'],
  ['Post', 'Good luck, everybody'],
  ['TEAM', 'STARTERS'],
  ['Trades', 'MY TRADES'],
  [BACK, 'STARTERS'],
  ['Navigate Home', 'MY LEAGUES'],
  ['Watch Live Games', 'Min. Remaining'],
  [BACK, 'MY LEAGUES'],
  ['VIDEO_CARD', 'Learn More'],
  // After a film's end, the next one of the list plays.
  [
    'Two minutes of kicks, with English and Spanish captions',
    'next-video-title: Opening night: the full replay',
  ],
  ['Close', 'MY LEAGUES'],
  ['Settings', 'APP SETTINGS'],
  [BACK, 'MY LEAGUES'],
  ['Enter Draft', 'Draft starts soon'],
  ['PLAYERS', 'PROJ PTS'],
  ['CHAT', 'modal text field', 'Is everybody here?'],
  ['Post', 'Is everybody here?'],
]

/**
 * Text goes into what the step has waited for. "Post new discussion" opens "modal text field" and
 * writes there, and the next step, "Post", waits for that text.
 */
const take = async (phone: Phone, [press, see, text]: Step) => {
  if (press === BACK) phone.goBack()
  else await phone.press(press)
  await phone.see(see)
  if (text) await phone.write(see, text)
}

test('the app runs in the script engine of Android phones', async () => {
  const league = await openLeague()
  const phone = new Phone(HERMES, SCRIPT, { league: league.origin, secrets })
  try {
    await signIn(phone, league.origin)
    for (const step of JOURNEY) {
      // Adds the step to the message, since texts such as "STARTERS" occur in several steps.
      await take(phone, step).catch(({ message }: Error) => {
        throw new Error(`Step "${step[0]}" → "${step[1]}": ${message}`)
      })
    }
  } finally {
    // Runs after a failure too. The phone ends first, so that it doesn't outlive its server.
    phone.end()
    await league.close()
  }
})
