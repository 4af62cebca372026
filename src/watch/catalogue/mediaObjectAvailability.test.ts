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
  ['in his market', game, qorToken, true],
  ['that is shown everywhere', { ...game, dmaCodes: [''] }, qorToken, true],
  ['in another market', { ...game, dmaCodes: ['7'] }, qorToken, false],
  ['that everybody may watch', { ...game, authorizations: undefined }, qorToken, false],
  ['of no network', { ...game, networks: [] }, qorToken, false],
  ['without a token', game, undefined, false],
])('whether a provider’s customer may watch a game %s', (_name, mediaObject, token, isOpen) =>
  expect(mediaObjectAvailabilityOptions({ mediaObject, qorToken: token })).toEqual({
    isAvailableWithMVPDAuth: isOpen,
  }),
)
