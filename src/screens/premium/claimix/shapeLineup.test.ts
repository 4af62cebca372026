/*
 * Checks how `shapeLineup` fills a small league with slots for backs, receivers, either of the
 * two, and a bench. The first table looks at complete sections, with starters and the players
 * behind them; the second looks at starters only, with locked players and one without points.
 */
import { shapeLineup } from './shapeLineup'

/**
 * The name equals the abbreviation, so that a section can be found by a title such as 'RB'.
 */
const slot = (rosterSlotId: string, abbr: string, playerPositions: readonly string[]) => ({
  abbr,
  name: abbr,
  playerPositions,
  pluralDisplayName: '',
  positionCategory: 'O',
  rosterSlotId,
})

const rosterSlots = {
  2: slot('2', 'RB', ['RB']),
  3: slot('3', 'WR', ['WR']),
  5: slot('5', 'W/R', ['RB', 'WR']),
  20: slot('20', 'BN', ['RB', 'WR']),
}

/**
 * `shapeLineup` reads only `num`, the number of places.
 */
const places = (num: number) => ({ id: '', max: null, min: null, num })
const leagueSettings = {
  rosterSlotIds: ['2', '3', '5', '20'],
  rosterSlots: { 2: places(2), 3: places(2), 5: places(1), 20: places(4) },
}

const own = (personId: string, position: string, rosterSlotId: string, isLocked = false) => ({
  isLocked,
  personId,
  position,
  rosterSlotId,
})

const roster = [
  own('WR1', 'WR', '3'),
  own('WR2', 'WR', '3'),
  own('RB1', 'RB', '2'),
  own('RB2', 'RB', '2'),
  own('RB3', 'RB', '20'),
  own('flex', 'WR', '5'),
]

const points = { RB1: 15, RB2: 12, RB3: 10, WR1: 14, WR2: 13, new: 20 }

/**
 * Starters and the others come in one list, so the expected arrays also check that starters are
 * first.
 */
const ofSlot = (sections: ReturnType<typeof shapeLineup>, title: string) =>
  sections.find((section) => section.title === title)?.data.map(({ id }) => id)

test.each([
  ['a bench player beats the flex starter', 9, [], ['RB1', 'RB2'], ['RB3', 'flex']],
  ['the flex starter beats the bench player', 11, [], ['RB1', 'RB2', 'RB3'], ['flex']],
  [
    'a suggested player moves one starter to the flex slot, which has a single place',
    9,
    [{ id: 'new', positionId: '2' }],
    ['new', 'RB1', 'RB3'],
    ['RB2', 'flex'],
  ],
  [
    'a suggested player who is already on the team is listed once',
    11,
    [{ id: 'RB1', positionId: '2' }],
    ['RB1', 'RB2', 'RB3'],
    ['flex'],
  ],
])('%s', (_name, ofFlex, suggestions, backs, flex) => {
  // Lays the case's points for 'flex' over the shared figures. With 9 he loses the single W/R
  // place to RB3, who has 10; with 11 he keeps it, and RB3 is listed behind the backs.
  const pointsOf = (id: string) => new Map(Object.entries({ ...points, flex: ofFlex })).get(id)
  const sections = shapeLineup({ leagueSettings, pointsOf, roster, rosterSlots, suggestions })
  expect(ofSlot(sections, 'RB')).toEqual(backs)
  expect(ofSlot(sections, 'W/R')).toEqual(flex)
  expect(ofSlot(sections, 'WR')).toEqual(['WR1', 'WR2'])
})

const startersOf = (sections: ReturnType<typeof shapeLineup>) =>
  sections.flatMap(({ data }) => data.filter(({ starts }) => starts).map(({ id }) => id))

// Unlocked, B (14) and A (12) take the two RB places and C gets W/R. Locked, 'bye' holds one RB
// place, so only B joins him; A moves to W/R, and C can't leave the bench.
test.each([
  ['the flex starter takes the place of a running back on a bye', false, ['B', 'A'], 'C'],
  [
    'a locked starter keeps the slot, and a locked bench player stays there',
    true,
    ['B', 'bye'],
    'A',
  ],
])('%s', (_name, isLocked, backs, flex) => {
  const team = [
    own('bye', 'RB', '2', isLocked),
    own('B', 'RB', '2'),
    own('A', 'RB', '5'),
    own('C', 'WR', '20', isLocked),
  ]
  // 'bye' has no figure, so `pointsOf` gives `undefined` and he sorts as 0.
  const figures = new Map([
    ['A', 12],
    ['B', 14],
    ['C', 9],
  ])
  // Without places for WR, C can start only in the W/R slot; otherwise he would be placed at WR
  // before that slot is reached.
  const sections = shapeLineup({
    leagueSettings: {
      ...leagueSettings,
      rosterSlots: { ...leagueSettings.rosterSlots, 3: places(0) },
    },
    pointsOf: (id) => figures.get(id),
    roster: team,
    rosterSlots,
    suggestions: [],
  })
  expect(startersOf(sections)).toEqual([...backs, flex])
})
