import { reduceGameSettings } from '@/domain/game/gameRecords'
import { sampleSettings } from '@/domain/league/sampleReply'
import { formattedFullDate } from '@/util/dates'
import { getEdits } from './ruleChanges'
import { followChange } from './settingChange'
import { getInitialState, type SettingKey, type SettingValues } from './settingValues'

const AUTO_DAY = new Date(2031, 7, 20, 12)
const LIVE = [
  [21, 19],
  [21, 20],
  [22, 19],
].map(([day, hour]) => new Date(2031, 7, day, hour))
const [FIRST = '', SECOND = '', NEXT_DAY = ''] = LIVE.map((moment) => moment.toISOString())

const AUTO_DRAFT = { draftDate: '2031-08-20', draftTime: '', draftType: 'auto' }
const LIVE_DRAFT = { draftDate: '2031-08-21', draftTime: SECOND, draftType: 'live' }

const PLANS = { playoffs: ['15-16-4', '16-17-4'], playoffsTwo: ['14-17-4'] }

const deskOf = (
  settings: object,
  draftTimes = { autoDraftDates: [AUTO_DAY], liveDraftDates: LIVE },
) => {
  const options = Object.entries(PLANS).map(([key, plans]) => [
    key,
    { options: Object.fromEntries(plans.map((plan) => [plan, plan])) },
  ])
  const catalogue = reduceGameSettings({
    settings: { ...Object.fromEntries(options), numWaiverDays: { default: '2' } },
  })
  return { catalogue, draftTimes, leagueSettings: sampleSettings(settings) }
}

/** What one choice in the form changes there, and what a save of it sends. */
const choose = (
  desk: ReturnType<typeof deskOf>,
  key: SettingKey,
  value: SettingValues[SettingKey],
) => {
  const values = getInitialState({ ...desk, leagueName: 'Aces' })
  const { along, changed } = followChange(values, key, value, desk)
  const edits = getEdits(Object.keys(changed) as SettingKey[], { ...values, ...along, ...changed })
  return { along, edits }
}

test.each<[string, object, SettingKey, SettingValues[SettingKey], object]>([
  [
    'a live draft takes the first time that is on offer',
    AUTO_DRAFT,
    'draftType',
    'live',
    { draftType: 'live', draftDate: '2031-08-21', draftDateAndTime: FIRST },
  ],
  [
    'another live day moves the time to it',
    LIVE_DRAFT,
    'draftDate',
    '2031-08-22',
    { draftDate: '2031-08-22', draftDateAndTime: NEXT_DAY },
  ],
  [
    'a time is sent with its day',
    LIVE_DRAFT,
    'draftTime',
    FIRST,
    { draftTime: FIRST, draftDateAndTime: FIRST },
  ],
  [
    'an automatic draft has a day alone',
    LIVE_DRAFT,
    'draftType',
    'auto',
    { draftType: 'auto', draftDate: '2031-08-20' },
  ],
  ['a draft offline has neither', LIVE_DRAFT, 'draftType', 'offline', { draftType: 'offline' }],
  [
    'an auction brings its limits along',
    { auctionBudget: '300' },
    'draftFormat',
    'auction',
    {
      draftFormat: 'auction',
      auctionBudget: '300',
      auctionNominationTime: '45',
      auctionBidInitialTime: '45',
      auctionBidResetTime: '10',
    },
  ],
  [
    'a waiver budget goes with its type',
    { waiverType: 'season budget' },
    'waiverBudget',
    '150',
    { waiverBudget: '150', waiverType: 'season budget' },
  ],
  [
    'playoff weeks that don’t suit longer matchups go',
    { playoffSegmentSize: 'one', playoffs: '15-16-4' },
    'playoffSegmentSize',
    'two',
    { playoffSegmentSize: 'two', playoffWeeksAndNumTeams: '' },
  ],
  [
    'playoff weeks go with the length of their matchups',
    { playoffSegmentSize: 'one', playoffs: '15-16-4' },
    'playoffWeeksAndNumTeams',
    '16-17-4',
    { playoffSegmentSize: 'one', playoffWeeksAndNumTeams: '16-17-4' },
  ],
  [
    'a lock day of its own is the one that the picker shows',
    { keeperLockType: 'draft_date' },
    'keeperLockType',
    'other_date',
    { keeperLockDate: formattedFullDate(new Date()), keeperLockType: 'other_date' },
  ],
])('%s', (_name, settings, key, value, edits) => {
  expect(choose(deskOf(settings), key, value).edits).toEqual(edits)
})

test('without draft times no day is made up, nor is the league’s own wiped out', () => {
  const desk = deskOf(AUTO_DRAFT, { autoDraftDates: [], liveDraftDates: [] })
  expect(choose(desk, 'draftType', 'live')).toEqual({
    along: { draftDate: '', draftTime: '' },
    edits: { draftType: 'live' },
  })
})

test.each<[string, object, Partial<SettingValues>]>([
  [
    'what is switched off stays off',
    { maxPlayerTradesSeason: '0', numWaiverDays: '0', undroppableList: '0', waiverLock: '0' },
    { maxPlayerTradesSeason: '0', numWaiverDays: 0, undroppableList: 0, waiverLock: 0 },
  ],
  ['an empty value gives way to the default', { waiverType: '' }, { waiverType: 'standings' }],
  [
    '"--" is no choice',
    { playoffSegmentSize: 'two', playoffsTwo: '--' },
    { playoffWeeksAndNumTeams: '' },
  ],
  [
    'the weeks of longer matchups',
    { playoffSegmentSize: 'two', playoffsTwo: '14-17-4' },
    { playoffWeeksAndNumTeams: '14-17-4' },
  ],
  [
    'keepers that lock at the draft have no day of their own',
    { keeperLockDate: '2031-08-01', keeperLockType: 'draft_date' },
    { keeperLockDate: '' },
  ],
  [
    'players after the draft, as the catalogue has it',
    { postDraftWaivers: '1' },
    { postDraftWaivers: '1' },
  ],
])('the form begins with the league’s rules: %s', (_name, settings, values) => {
  expect(getInitialState({ ...deskOf(settings), leagueName: 'Aces' })).toMatchObject(values)
})

test('a live draft is on its day here, whatever day it is for the league', () => {
  const desk = deskOf({ ...LIVE_DRAFT, draftDate: '2031-08-20' })
  expect(getInitialState({ ...desk, leagueName: 'Aces' }).draftDate).toBe('2031-08-21')
})
