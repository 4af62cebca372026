/*
 * Checks that the winners' league filter keeps its three states, with null distinct from false.
 */
import { reduceLeagueDirectorySearchParams } from './directory'

test.each([
  ['not set', {}, null],
  ['all leagues', { filterWinnersLeague: '' }, null],
  ['no winners’ leagues', { filterWinnersLeague: '0' }, false],
  ['only winners’ leagues', { filterWinnersLeague: '1' }, true],
])('the next page keeps the filter: %s', (_name, echo, filterWinnersLeague) =>
  expect(reduceLeagueDirectorySearchParams(echo)).toMatchObject({ filterWinnersLeague }),
)
