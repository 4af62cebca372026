/*
 * Renders the stats tab with a small season and checks the texts of its cells and the widths of
 * its columns. Text measuring is mocked, so each test decides whether widths arrive and how large
 * they are. The four weeks cover the combinations of bye and game played.
 */
import { render, screen, within } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { Provider } from 'react-redux'
import type { StatsTableData } from '@/domain/stats/gameLog'
import { getTextWidths } from '@/platform/views/textWidths'
import { createVuzazadStore } from '@/store/getStore'
import { pass } from '@/testing/steps'
import { Stats } from './Stats'

jest.mock('@/platform/views/textWidths', () => ({ getTextWidths: jest.fn() }))

type Week = StatsTableData['weeklyStats'][number]

const figures = (attempts: string | undefined, yards: string | undefined) => [
  {
    title: 'Rushing',
    list: [
      { key: 'Rushing.13', stat: attempts },
      { key: 'Rushing.14', stat: yards },
    ],
  },
]

/**
 * The attempts are missing in each week and the points are 8.00 even if nobody played, so that the
 * tests show what becomes of both.
 */
const weekWith = (week: string, matchup: Partial<Week['matchup']>, yards?: string): Week => ({
  week,
  matchup: {
    awayGame: false,
    byeWeek: false,
    gamePlayed: true,
    opponentAbbr: 'OWL',
    rankAgainstPosition: undefined,
    ...matchup,
  },
  positionalStats: figures(undefined, yards),
  vuzazadPoints: '8.00',
})

const table: StatsTableData = {
  position: 'RB',
  positionalTitles: [{ category: 'Rushing', statNames: ['ATT', 'RUSH YDS'] }],
  season: '2026',
  totalStats: { positionalStats: figures(undefined, '1204'), vuzazadPoints: '130.40' },
  weeklyStats: [
    weekWith('1', { awayGame: true, rankAgainstPosition: 10 }, '80'),
    weekWith('2', { gamePlayed: false }),
    weekWith('3', { byeWeek: true, gamePlayed: false }),
    weekWith('4', { byeWeek: true }),
  ],
}

/**
 * Texts that aren't listed measure 0, so these three alone can widen a column.
 */
const WIDTHS: Readonly<Record<string, number>> = { ATT: 10, 'RUSH YDS': 40, '130.40': 50 }

const show = async () => {
  render(
    <Provider store={createVuzazadStore()}>
      <Stats
        gameLogSeasons={['2026', '2025']}
        gameLogSelectedSeason="2026"
        isFocused
        isLoading={false}
        onGameLogSeason={jest.fn()}
        playerId="1"
        showAd={false}
        statsTableData={table}
      />
    </Provider>,
  )
  // Measuring is asynchronous, so the first render still has the minimum widths.
  await pass(100)
}

/**
 * The first cell of a line is a row header and thus not in this list, which starts with the
 * points.
 */
const cellsOf = (line: number) =>
  within(screen.getAllByTestId('tableRow')[line] ?? screen.root)
    .getAllByRole('cell')
    .map(({ props }) => props.children)

const widthsOf = (names: readonly string[]) =>
  names.map((name) => StyleSheet.flatten(screen.getByText(name).props.style).width)

test('a missing figure is 0 only if the player played; columns fit their widest text', async () => {
  jest
    .mocked(getTextWidths)
    .mockImplementation(async (texts) => texts.map((text) => WIDTHS[text] ?? 0))
  await show()
  expect([2, 3, 4, 5, 6].map(cellsOf)).toEqual([
    ['8.00', '0', '80'],
    ['8.00', '-', '-'],
    ['', '', ''],
    ['8.00', '0', '0'],
    ['130.40', '0', '1204'],
  ])
  expect(screen.getByText('OWL (#10)')).toBeTruthy()
  expect(screen.getAllByText('BYE')).toHaveLength(2)
  // With 24 of padding, the points need 50 + 24 = 74 and the yards 40 + 24 = 64. ATT needs just 10
  // + 24 = 34 and gets the minimum of 48. The group's title spans 48 + 64 = 112.
  expect(widthsOf(['Fan Pts', 'ATT', 'RUSH YDS', '80', 'Rushing'])).toEqual([74, 48, 64, 64, 112])
})

test('columns have their minimum width if their texts can’t be measured', async () => {
  // The hook turns the rejection into null and keeps the minimum widths, so the group's title
  // spans 48 + 48 = 96.
  jest.mocked(getTextWidths).mockRejectedValue(new Error('no canvas'))
  await show()
  expect(widthsOf(['Fan Pts', 'ATT', 'RUSH YDS', 'Rushing'])).toEqual([64, 48, 48, 96])
})
