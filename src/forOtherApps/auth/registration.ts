/*
 * Picks the fields and defaults of the registration form for a country. A country code, given or
 * taken from the configuration, is mapped to a region, and the region's row of REGISTRATION_MATRIX
 * becomes the form's config. The initial values are read from that same config, so the two agree.
 */
import { COUNTRY_CODES } from '@/config/bootstrap/countries'
import { getBootstrapByKey, getCountry } from '@/config/bootstrap/selectors'
import type { ConfigState } from '@/store/configSlice'

/** Fields and defaults of the registration form, by region. */
export const REGISTRATION_MATRIX = {
  US: {
    code: 'Zip Code',
    marketingToggle: true,
    marketingToggleValue: true,
    termsOfServiceToggle: false,
    termsOfServiceToggleValue: true,
    tosAndPrivacyNotice: true,
  },
  EU: {
    code: 'Postal Code',
    marketingToggle: true,
    marketingToggleValue: false,
    termsOfServiceToggle: true,
    termsOfServiceToggleValue: false,
    tosAndPrivacyNotice: false,
  },
  CA: {
    code: 'Postal Code',
    marketingToggle: true,
    marketingToggleValue: false,
    termsOfServiceToggle: false,
    termsOfServiceToggleValue: true,
    tosAndPrivacyNotice: true,
  },
  MX: {
    code: 'Postal Code',
    marketingToggle: true,
    marketingToggleValue: false,
    termsOfServiceToggle: false,
    termsOfServiceToggleValue: true,
    tosAndPrivacyNotice: true,
  },
  REST_OF_WORLD: {
    code: 'Postal Code',
    marketingToggle: true,
    marketingToggleValue: true,
    termsOfServiceToggle: false,
    termsOfServiceToggleValue: true,
    tosAndPrivacyNotice: true,
  },
} as const

interface Registration {
  readonly configState: ConfigState
  readonly country?: string | undefined
}

/**
 * Countries with a row of their own. Each code has to be a key of REGISTRATION_MATRIX, because
 * regionOf returns it unchanged.
 */
const OWN_REGIONS = [COUNTRY_CODES.US, COUNTRY_CODES.CA, COUNTRY_CODES.MX] as const

const regionOf = (configState: ConfigState, country: string) => {
  // Returns the matching literal instead of the wider string, so the result can index the matrix
  // without a cast. Coming first, it also wins over the European list.
  const own = OWN_REGIONS.find((region) => region === country)
  if (own) return own
  const europe = getBootstrapByKey({ configState, key: 'countries.european_countries' })
  return europe.includes(country) ? 'EU' : 'REST_OF_WORLD'
}

/** The form's fields and defaults in a country. */
export const getRegistrationCountryConfig = ({ configState, country }: Registration) => {
  // With || an empty country falls back to the configuration too, which ?? wouldn't do.
  const code = country || getCountry(configState)
  // The country stays the code, not the region: FR gives the EU row with country 'FR'.
  return { ...REGISTRATION_MATRIX[regionOf(configState, code)], country: code }
}

/** The form's initial values. */
export const getRegistrationCountryState = (registration: Registration) => {
  // For FR, optIn and tos both start as false; for US both start as true.
  const { country, marketingToggleValue, termsOfServiceToggleValue } =
    getRegistrationCountryConfig(registration)
  return { country, optIn: marketingToggleValue, tos: termsOfServiceToggleValue }
}
