/*
 * Compares whole results, though the cases list only what differs from `USUAL`. `sized` takes
 * gigabytes and turns them into bytes.
 */
import { getDeviceCapabilities, type TelevisionParts } from './deviceCapabilities'

const GIGABYTE = 2 ** 30
const sized = (memory: number, disk: number): TelevisionParts => ({
  diskCapacity: disk * GIGABYTE,
  memory: memory * GIGABYTE,
})

const USUAL = {
  isLowSpecDevice: false,
  supportsAriaRoles: false,
  supportsScroll: false,
  supportsTTSDate: true,
}

// The first three lack data or a name, so the usual values hold. For "samsung", 2.004 GB is
// rounded to 2 and counts as small. For "lg", `memory` alone doesn't make a device low-spec, since
// only `ddrSize` is compared.
test.each<[string, TelevisionParts | undefined, Partial<typeof USUAL>]>([
  ['samsung', undefined, {}],
  ['samsung', {}, {}],
  ['', sized(1, 4), {}],
  ['samsung', sized(2.004, 8), { isLowSpecDevice: true, supportsTTSDate: false }],
  ['vizio', sized(2.1, 8), { supportsTTSDate: false }],
  ['fire', sized(2, 8), {}],
  ['fire', sized(1.9, 8), { isLowSpecDevice: true }],
  ['android', sized(1.5, 16), {}],
  ['android', sized(1.5, 15.99), { isLowSpecDevice: true }],
  ['lg', { ddrSize: '2G' }, { isLowSpecDevice: true, supportsScroll: true }],
  ['lg', { memory: GIGABYTE }, { supportsScroll: true }],
  ['another', sized(1, 4), { supportsAriaRoles: true }],
])('television "%s" with %j has the right capabilities', (platformDevice, deviceInfo, special) =>
  expect(getDeviceCapabilities({ deviceInfo, platformDevice })).toEqual({ ...USUAL, ...special }),
)
