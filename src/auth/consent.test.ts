import { getAccountPreferencesObject, getIsConsentRequired } from './consent'

const bootstrap = { 'current.privacy.policy': 'privacy2', 'current.terms': 'terms2' }
const granted = { isConsentGranted: true }

test.each([
  ['nothing is asked of an account that tells no preferences', undefined, []],
  [
    'an older policy no longer counts',
    { privacy: { privacy1: granted }, terms: { terms2: granted } },
    ['current.privacy.policy'],
  ],
  ['a consent may stand under a flat key', { 'privacy.privacy2': granted }, ['current.terms']],
  ['what the app writes is enough', getAccountPreferencesObject({ bootstrap }), []],
])('%s', (_name, preferences, consentRequiredFor) => {
  const gigyaData = preferences ? { preferences } : {}
  expect(getIsConsentRequired({ bootstrap, gigyaData })).toEqual({
    isConsentRequired: consentRequiredFor.length > 0,
    consentRequiredFor,
  })
})
