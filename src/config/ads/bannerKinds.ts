/*
 * Maps banner flags to the size and slot of an ad request. One ordered table holds the flag names
 * and their banners, and the flag type is derived from it, so a new row is enough to add a kind.
 */
import { AD_SIZE, CUSTOM_TARGETING } from '../constants/ads'

const { SLOT } = CUSTOM_TARGETING

interface Banner {
  /** The size to request from the ad service. */
  readonly adSize: string
  /**
   * Rows without a slot carry their own `height` and `width`, since there is no slot to take a
   * size from.
   */
  readonly slot?: string
  /** Size on the screen. Default: the slot's size. */
  readonly height?: number
  readonly width?: number
}

/** If several flags are set, the first row counts. */
const KINDS = [
  { flag: 'banner', phone: { adSize: AD_SIZE.BANNER, slot: SLOT.BANNER1 } },
  { flag: 'banner2', phone: { adSize: AD_SIZE.MEDIUM_BANNER, slot: SLOT.BANNER2 } },
  {
    flag: 'draftPickAlert',
    phone: { adSize: AD_SIZE.VUZAZAD_DRAFT_PICK_ALERT_MOBILE, height: 40, width: 280 },
    tablet: { adSize: AD_SIZE.VUZAZAD_DRAFT_PICK_ALERT_TABLET, height: 64, width: 80 },
  },
  { flag: 'leaderboard', phone: { adSize: AD_SIZE.LEADERBOARD, slot: SLOT.BANNER1 } },
  { flag: 'spon', phone: { adSize: AD_SIZE.QOR_SPON, slot: SLOT.SPON, height: 30, width: 220 } },
  { flag: 'spon2', phone: { adSize: AD_SIZE.QOR_SPON2, height: 24, width: 112 } },
  {
    flag: 'optimizeLineup',
    phone: { adSize: AD_SIZE.VUZAZAD_OPTIMIZE_LINEUP, height: 40, width: 112 },
  },
  {
    flag: 'optimizeLineupSpinner',
    phone: { adSize: AD_SIZE.VUZAZAD_OPTIMIZE_LINEUP_SPINNER, height: 20, width: 20 },
  },
  {
    flag: 'interstitial',
    phone: {
      adSize: AD_SIZE.VUZAZAD_INTERSTITIAL_MOBILE,
      slot: 'interstitial',
      height: 480,
      width: 320,
    },
    tablet: {
      adSize: AD_SIZE.VUZAZAD_INTERSTITIAL_TABLET,
      slot: 'interstitial',
      height: 320,
      width: 640,
    },
  },
] as const satisfies readonly { flag: string; phone: Banner; tablet?: Banner }[]

/**
 * `as const` keeps the flag names as literal types, so a misspelt flag doesn't compile.
 */
export type BannerFlags = { readonly [Kind in (typeof KINDS)[number]['flag']]?: boolean }

/** The banner of the first flag that is set; `{}` if none is. */
export const getEnumParams = (flags: BannerFlags, isTablet: boolean): Partial<Banner> => {
  const kind = KINDS.find(({ flag }) => flags[flag])
  if (!kind) return {}
  // A row without a tablet banner uses its phone banner everywhere: `banner` asks for `BANNER` on
  // a tablet too, though its slot measures 728 by 90 there.
  return isTablet && 'tablet' in kind ? kind.tablet : kind.phone
}
