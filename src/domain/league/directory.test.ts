import { reduceLeagueDirectorySearchParams } from './directory'

test.each([
  ['no filter', {}, null],
  ['any', { filterWinnersLeague: '' }, null],
  ['none', { filterWinnersLeague: '0' }, false],
  ['only these', { filterWinnersLeague: '1' }, true],
])('the next page keeps the filter for winners’ leagues: %s', (_name, echo, filterWinnersLeague) =>
  expect(reduceLeagueDirectorySearchParams(echo)).toMatchObject({ filterWinnersLeague }),
)
