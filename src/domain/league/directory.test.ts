import { reduceLeagueDirectorySearchParams } from './directory'

test.each([
  ['no word on them', {}, null],
  ['any', { filterWinnersLeague: '' }, null],
  ['none', { filterWinnersLeague: '0' }, false],
  ['only these', { filterWinnersLeague: '1' }, true],
])('the next page lists winners’ leagues as before: %s', (_name, echo, filterWinnersLeague) =>
  expect(reduceLeagueDirectorySearchParams(echo)).toMatchObject({ filterWinnersLeague }),
)
