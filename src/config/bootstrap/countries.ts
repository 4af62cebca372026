/** The countries that the app treats apart, each one's two letters under their own name. */
export const COUNTRY_CODES = { CA: 'CA', GB: 'GB', IE: 'IE', MX: 'MX', US: 'US' } as const
