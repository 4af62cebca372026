/*
 * Checks the form that a country leads to, with the device's place used when no country is given.
 */
import { getRegistrationCountryConfig } from './registration'

test.each([
  [undefined, 'GB', { country: 'GB', code: 'Postal Code', termsOfServiceToggle: true }],
  ['FR', 'US', { country: 'FR', marketingToggleValue: false, tosAndPrivacyNotice: false }],
  ['MX', 'US', { country: 'MX', marketingToggleValue: false, tosAndPrivacyNotice: true }],
  ['JP', 'US', { country: 'JP', marketingToggleValue: true }],
  [undefined, '', { country: 'US', code: 'Zip Code' }],
])('the form for `country` %s on a device in "%s"', (country, place, expected) => {
  // GB is in this list, so a device there gets the EU form; JP isn't, so its marketing default is
  // true.
  const configState = {
    status: 'CONFIG_GET_BOOTSTRAP_SUCCESS',
    bootstrap: { 'countries.european_countries': 'DE,FR,GB', geo: { country: place } },
  }
  expect(getRegistrationCountryConfig({ configState, country })).toMatchObject(expected)
})
