import type { ImageSourcePropType } from 'react-native'
import { FeatureService } from '../features/FeatureService'
import { FEATURE_AD_SPLASH_CA } from '../features/features'
import { COUNTRY_CODES } from './countries'

interface Sponsor {
  readonly image: ImageSourcePropType
  /** The shortest time for which the sponsor is shown, in ms. */
  readonly delay: number
}

const BRITISH: Sponsor = {
  image: require('../../../assets/images/sponsor-gb.png'),
  delay: 1000,
}

const SPONSORS = new Map<string, Sponsor>([
  [COUNTRY_CODES.GB, BRITISH],
  [COUNTRY_CODES.IE, BRITISH],
  [COUNTRY_CODES.CA, { image: require('../../../assets/images/sponsor-ca.png'), delay: 2000 }],
])

/** The sponsor on the splash screen. */
export const getPresByProps = (country: string): Sponsor | undefined =>
  country === COUNTRY_CODES.CA && !FeatureService.shared.isKeyEnabled(FEATURE_AD_SPLASH_CA)
    ? undefined
    : SPONSORS.get(country)
