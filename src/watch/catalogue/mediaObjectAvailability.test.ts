/*
 * Checks who may watch a stream through a TV provider, by changing one property of an accessible
 * game at a time.
 */
import { mediaObjectAvailabilityOptions } from './mediaObjectAvailability'

const qorToken = { accessToken: 'token', countryCode: 'US', dmaCode: '501' }
/**
 * Meets every condition: both requirements match the token, and the host network and networks are
 * set.
 */
const game = {
  authorizations: { mvpd: [{ 'MVPD - LIVE': { requirements: ['countryCode', 'dmaCode'] } }] },
  countryCodes: ['US'],
  dmaCodes: ['501', '7'],
  hostNetwork: 'QORN',
  networks: ['QORN'],
}

// The market list `['']` means everywhere, because empty names are dropped before the check.
test.each([
  ['gives access to a game in the user’s market', game, qorToken, true],
  ['gives access to a game shown everywhere', { ...game, dmaCodes: [''] }, qorToken, true],
  ['gives no access to a game in another market', { ...game, dmaCodes: ['7'] }, qorToken, false],
  [
    'gives no access to a game without authorizations',
    { ...game, authorizations: undefined },
    qorToken,
    false,
  ],
  ['gives no access to a game without a network', { ...game, networks: [] }, qorToken, false],
  ['gives no access without a token', game, undefined, false],
])('a TV provider %s', (_name, mediaObject, token, isOpen) =>
  expect(mediaObjectAvailabilityOptions({ mediaObject, qorToken: token })).toEqual({
    isAvailableWithMVPDAuth: isOpen,
  }),
)
