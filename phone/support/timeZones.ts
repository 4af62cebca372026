import type { TimeZones, ZoneTime } from '../messages'

const timeIn = (timeZone: string): ZoneTime => {
  const nameOf = (timeZoneName: 'longOffset' | 'short') =>
    new Intl.DateTimeFormat('en-US', { timeZone, timeZoneName })
      .formatToParts()
      .find(({ type }) => type === 'timeZoneName')?.value ?? ''
  const [, sign = '', hours = 0, minutes = 0] = /([+-])(\d+):(\d+)/.exec(nameOf('longOffset')) ?? []
  return {
    minutesAhead: Number(`${sign}${Number(hours) * 60 + Number(minutes)}`),
    name: nameOf('short'),
  }
}

/** Today's offsets of the phone's time zone and others. The script engine has no time zone data. */
export const readTimeZones = (others: readonly string[]): TimeZones => {
  const here = new Intl.DateTimeFormat().resolvedOptions().timeZone
  return { here, times: Object.fromEntries([here, ...others].map((zone) => [zone, timeIn(zone)])) }
}
