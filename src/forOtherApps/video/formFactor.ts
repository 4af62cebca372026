import { isTablet } from '@/platform/system/device'

export const FORM_FACTOR = {
  DESKTOP: 'DESKTOP',
  MOBILE: 'MOBILE_PHONE',
  TABLET: 'TABLET',
} as const

/**
 * Browsers count as phones and tablets, as in the whole app. Those of televisions have no form
 * factor or sizes of their own, since there is no build for them.
 */
export const getFormFactor = () => (isTablet() ? FORM_FACTOR.TABLET : FORM_FACTOR.MOBILE)

interface PremiumVideo {
  readonly hasCellular: boolean
  /** The video comes from QOR's own network. */
  readonly qorNetwork: boolean
}

/** For videos of QOR's own network, a phone without a mobile connection counts as a computer. */
export const getFormFactorForPremiumVideo = ({ hasCellular, qorNetwork }: PremiumVideo) =>
  qorNetwork && !hasCellular && !isTablet() ? FORM_FACTOR.DESKTOP : getFormFactor()
