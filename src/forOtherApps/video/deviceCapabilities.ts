/** A television's data about itself. Sizes are in bytes; `ddrSize` is a text such as "2G". */
export interface TelevisionParts {
  readonly ddrSize?: string | undefined
  readonly diskCapacity?: number | undefined
  readonly memory?: number | undefined
}

/** In gigabytes. */
interface Sizes {
  readonly disk: number
  readonly memory: number
  /** The memory that the maker states. */
  readonly stated: number
}

/**
 * The two optional members are set only where a maker differs from the defaults in
 * `getDeviceCapabilities`.
 */
interface Maker {
  readonly isLowSpec: (sizes: Sizes) => boolean
  readonly supportsScroll?: true
  readonly supportsTTSDate?: false
}

const isSmall = ({ memory }: Sizes) => memory <= 2

/**
 * Where disk and memory are both compared, both must be small: an "android" with 1.5 GB and a 16
 * GB disk isn't low-spec.
 */
const MAKERS = new Map<string, Maker>([
  ['android', { isLowSpec: ({ disk, memory }) => memory <= 1.5 && disk < 16 }],
  ['fire', { isLowSpec: ({ disk, memory }) => memory < 2 && disk <= 8 }],
  ['lg', { isLowSpec: ({ stated }) => stated < 3, supportsScroll: true }],
  ['samsung', { isLowSpec: isSmall, supportsTTSDate: false }],
  ['vizio', { isLowSpec: isSmall, supportsTTSDate: false }],
])

/**
 * Rounds to two decimals, so 2.004 GB is within a limit of 2. Missing bytes give NaN, which fails
 * every comparison in `MAKERS`, so an unknown size never marks a device as low-spec.
 */
const gigabytes = (bytes = Number.NaN) => Math.round((bytes / 2 ** 30) * 100) / 100

interface Television {
  readonly deviceInfo?: TelevisionParts | undefined
  readonly platformDevice?: string | undefined
}

/** A television's capabilities, estimated from its maker, memory and disk. */
export const getDeviceCapabilities = ({ deviceInfo = {}, platformDevice = '' }: Television) => {
  // Without a name or any data the maker isn't looked up, and the defaults apply.
  const isKnown = platformDevice !== '' && Object.keys(deviceInfo).length > 0
  const maker = isKnown ? MAKERS.get(platformDevice) : undefined
  const { ddrSize = '', diskCapacity, memory } = deviceInfo
  const sizes = {
    disk: gigabytes(diskCapacity),
    memory: gigabytes(memory),
    stated: Number.parseFloat(ddrSize),
  }
  // `supportsAriaRoles` needs a named television with data whose maker isn't in `MAKERS`.
  return {
    isLowSpecDevice: maker?.isLowSpec(sizes) ?? false,
    supportsAriaRoles: isKnown && !maker,
    supportsScroll: maker?.supportsScroll ?? false,
    supportsTTSDate: maker?.supportsTTSDate ?? true,
  }
}
