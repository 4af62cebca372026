import { isTablet } from '@/platform/system/device'

/** As what the host of a player knows the device. */
export const FORM_FACTOR = {
  DESKTOP: 'DESKTOP',
  MOBILE: 'MOBILE_PHONE',
  TABLET: 'TABLET',
} as const

export const getFormFactor = () => (isTablet() ? FORM_FACTOR.TABLET : FORM_FACTOR.MOBILE)

interface PremiumVideo {
  readonly hasCellular: boolean
  /** It comes from the league's own network. */
  readonly qorNetwork: boolean
}

/** A phone at home may show the league's network as a computer does. */
export const getFormFactorForPremiumVideo = ({ hasCellular, qorNetwork }: PremiumVideo) =>
  qorNetwork && !hasCellular && !isTablet() ? FORM_FACTOR.DESKTOP : getFormFactor()
