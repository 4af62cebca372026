/*
 * Holds the screen sizes of ad slots in tables keyed by device type and then by slot. Shared sizes
 * are spread in first, so the entries of a device after them win. `slotBox` looks a size up with
 * the targeting of an ad.
 */
import { CUSTOM_TARGETING } from '../constants/ads'
import type { Targeting } from './targeting'

const { DEVICE_TYPE, SLOT } = CUSTOM_TARGETING

interface Box {
  readonly alignSelf?: 'center'
  readonly height?: number
  readonly width?: number
}

type Slots = Readonly<Record<string, Box>>

const box = (width: number, height: number): Box => ({ alignSelf: 'center', height, width })

const SQUARE = box(160, 160)

/**
 * Slots whose value starts with `dc` join by themselves, so a new one gets 220 by 30 without a
 * change here.
 */
const SPONSORS = [
  SLOT.SPON,
  SLOT.SPON1,
  SLOT.SPON3,
  SLOT.SPON5,
  SLOT.SPON6,
  SLOT.SPON7,
  SLOT.SPON8,
  SLOT.SPON9,
  ...Object.values(SLOT).filter((slot) => slot.startsWith('dc')),
]

const everywhere: Slots = {
  ...Object.fromEntries(SPONSORS.map((slot) => [slot, box(220, 30)])),
  [SLOT.BANNER2]: box(300, 250),
  [SLOT.HERO]: box(320, 50),
  [SLOT.PARALLAX]: box(300, 250),
  [SLOT.SPON4]: box(120, 64),
}

/** Size of each slot, by the kind of device. */
export const blingSlotStyles: Readonly<Record<string, Slots>> = {
  [DEVICE_TYPE.PHONE]: { ...everywhere, [SLOT.BANNER1]: box(320, 50) },
  [DEVICE_TYPE.TABLET]: { ...everywhere, [SLOT.BANNER1]: box(728, 90), [SLOT.SPON9]: SQUARE },
}

/** Sizes for banners in long lists: on tablets the hero slot is a square. */
export const viewportBlingSlotStyles: typeof blingSlotStyles = {
  ...blingSlotStyles,
  [DEVICE_TYPE.TABLET]: { ...blingSlotStyles[DEVICE_TYPE.TABLET], [SLOT.HERO]: SQUARE },
}

/**
 * An unknown device or slot gives `{}`, which leaves both size and alignment unset.
 */
export const slotBox = (slots: typeof blingSlotStyles, { deviceType, slot }: Targeting): Box =>
  slots[String(deviceType)]?.[String(slot)] ?? {}
