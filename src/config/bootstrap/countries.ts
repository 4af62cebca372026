/** The countries with special rules in the app. */
export const COUNTRY_CODES = { CA: 'CA', GB: 'GB', IE: 'IE', MX: 'MX', US: 'US' } as const
