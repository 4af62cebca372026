/*
 * Checks which documents still need consent for accounts without preferences, with nested or
 * dotted keys, and with the preferences that the app itself writes.
 */
import { getAccountPreferencesObject, getIsConsentRequired } from './consent'

/**
 * The ids in force. In the second case privacy1 differs from privacy2, so the privacy policy is
 * listed, while terms2 matches.
 */
const bootstrap = { 'current.privacy.policy': 'privacy2', 'current.terms': 'terms2' }
const granted = { isConsentGranted: true }

test.each([
  ['an account without preferences needs no consent', undefined, []],
  [
    'consent to an older policy doesn’t count',
    { privacy: { privacy1: granted }, terms: { terms2: granted } },
    ['current.privacy.policy'],
  ],
  [
    'consent that is stored under a dotted key counts',
    { 'privacy.privacy2': granted },
    ['current.terms'],
  ],
  [
    'the preferences that the app writes give consent to everything',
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
