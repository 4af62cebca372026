/**
 * Language codes of the kind that getLocalizationByCode takes as i18nCode.
 */
export const ENGLISH_CODE = 'en'
export const SPANISH_CODE = 'es'
