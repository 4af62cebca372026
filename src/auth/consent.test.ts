import { getAccountPreferencesObject, getIsConsentRequired } from './consent'

const bootstrap = { 'current.privacy.policy': 'privacy2', 'current.terms': 'terms2' }
const granted = { isConsentGranted: true }

test.each([
  ['an account without preferences needs no consent', undefined, []],
  [
    'an older policy no longer counts',
    { privacy: { privacy1: granted }, terms: { terms2: granted } },
    ['current.privacy.policy'],
  ],
  [
    'a consent can be stored under a dotted key',
    { 'privacy.privacy2': granted },
    ['current.terms'],
  ],
  [
    'the preferences that the app writes are enough',
    getAccountPreferencesObject({ bootstrap }),
    [],
  ],
])('%s', (_name, preferences, consentRequiredFor) => {
  const gigyaData = preferences ? { preferences } : {}
  expect(getIsConsentRequired({ bootstrap, gigyaData })).toEqual({
    isConsentRequired: consentRequiredFor.length > 0,
    consentRequiredFor,
  })
})
