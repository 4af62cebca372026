import { formattedDate } from './dates'
import { twoDigits } from './numbers'

const US_ZONES: Readonly<Record<string, string>> = {
  'America/Anchorage': 'AKT',
  'America/Chicago': 'CT',
  'America/Denver': 'MT',
  'America/Los_Angeles': 'PT',
  'America/New_York': 'ET',
  'Pacific/Honolulu': 'HT',
}

/** "ET" for "America/New_York"; `undefined` for zones that `US_ZONES` lacks, such as Phoenix. */
export const getUSTimezoneAbbreviation = (zone: string) =>
  Object.hasOwn(US_ZONES, zone) ? US_ZONES[zone] : undefined

export const getCurrentUSTimezoneAbbreviation = () => {
  try {
    return getUSTimezoneAbbreviation(Intl.DateTimeFormat().resolvedOptions().timeZone)
  } catch {
    // Some devices don't know their time zone.
    return undefined
  }
}

/** Such as "1:07 PM". */
export const toTwelveHourTimeString = (date: Date) => {
  const hours = date.getHours()
  return `${hours % 12 || 12}:${twoDigits(date.getMinutes())} ${hours < 12 ? 'AM' : 'PM'}`
}

interface Shown {
  readonly date: Date
  readonly showTimeZone: boolean
}

/** Such as "1:07 PM" or "1:07 PM ET". */
export const formattedTime = ({ date, showTimeZone }: Shown) => {
  const zone = showTimeZone ? getCurrentUSTimezoneAbbreviation() : undefined
  return [toTwelveHourTimeString(date), zone].filter(Boolean).join(' ')
}

/** The local offset from UTC at a moment, such as "-05:00". */
export const timezoneISO8601Offset = (date: Date) => formattedDate(date, 'xxx')

export const getTimeStringFromString = (text: string) => text.split('T')[1]

/** Reads the date and time as local, and ignores the text's own time zone. */
export const toCurrentTimezoneString = (text: string) => {
  const [day = ''] = text.split('T')
  const [time] = (getTimeStringFromString(text) ?? '00:00:00').split(/[+Z-]/)
  const shown = `${day}T${time}`
  return `${shown}${timezoneISO8601Offset(new Date(shown))}`
}

export const toCurrentTimezoneDate = (text: string) => new Date(toCurrentTimezoneString(text))
