/*
 * Checks when the prizes are offered, and with which address and headers their page opens. The
 * selectors read a state built by `config`; only the feature switch and the navigation are
 * replaced.
 */
import { getPerksConfig } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import type { ConfigState } from '@/store/configSlice'
import { debouncedNavigate } from './navigationFunctions'
import { arePerksOffered, openPerks } from './perks'

jest.mock('./navigationFunctions', () => ({ debouncedNavigate: jest.fn() }))

const config = (country: string, perks: object): ConfigState => ({
  status: 'CONFIG_GET_BOOTSTRAP_SUCCESS',
  bootstrap: { geo: { country }, ...perks },
})

const PRIZES = { 'perks.url': 'https://prizes.example/page', 'perks.title': 'Prizes' }

// Each later row differs from the first in one condition, so a condition dropped from
// `arePerksOffered` fails its own row.
test.each([
  ['in the United States', 'US', PRIZES, true, true],
  ['elsewhere', 'CA', PRIZES, true, false],
  ['without a page', 'US', {}, true, false],
  ['switched off', 'US', PRIZES, false, false],
])('whether prizes are offered: %s', (_name, country, perks, isOn, areOffered) => {
  jest.spyOn(FeatureService.shared, 'isKeyEnabled').mockReturnValue(isOn)
  expect(arePerksOffered(config(country, perks))).toBe(areOffered)
})

// The space and "&" in "a b&c" must arrive as "%20" and "%26"; a bare "&" would end `Request`
// early and begin another parameter.
test.each([
  ['a b&c', 'token', 'Request=a%20b%26c&Data=8&Draft=true', { 'X-Allow-Specified-Use': 'token' }],
  ['', '', 'Request=&Data=8&Draft=true', {}],
])('the prizes’ page gets payload "%s" and header "%s"', (payload, header, query, HEADERS) => {
  const tokens = { 'perks.headerToken': header, 'perks.payloadToken': payload }
  const perks = getPerksConfig(config('US', { ...PRIZES, ...tokens }))
  openPerks(perks, { hasDrafted: true, userId: '8' })
  const URI = `https://prizes.example/page?${query}`
  // The route name is written out, so a changed `KEY` fails here too.
  expect(debouncedNavigate).toHaveBeenLastCalledWith('web-view', { HEADERS, TITLE: 'Prizes', URI })
})
