import { mediaObjectAvailabilityOptions } from './mediaObjectAvailability'

const qorToken = { accessToken: 'token', countryCode: 'US', dmaCode: '501' }
const game = {
  authorizations: { mvpd: [{ 'MVPD - LIVE': { requirements: ['countryCode', 'dmaCode'] } }] },
  countryCodes: ['US'],
  dmaCodes: ['501', '7'],
  hostNetwork: 'QORN',
  networks: ['QORN'],
}

test.each([
  ['in the user’s market', game, qorToken, true],
  ['that is available everywhere', { ...game, dmaCodes: [''] }, qorToken, true],
  ['in another market', { ...game, dmaCodes: ['7'] }, qorToken, false],
  ['that doesn’t need a provider', { ...game, authorizations: undefined }, qorToken, false],
  ['without a network', { ...game, networks: [] }, qorToken, false],
  ['without a token', game, undefined, false],
])('whether a TV provider gives access to a game %s', (_name, mediaObject, token, isOpen) =>
  expect(mediaObjectAvailabilityOptions({ mediaObject, qorToken: token })).toEqual({
    isAvailableWithMVPDAuth: isOpen,
  }),
)
