import { twoDigits } from './numbers'

/** Converts "01:00:05.5", "1:05" or "5" to seconds. */
export const secondsOf = (time: string) =>
  time.split(':').reduce((seconds, part) => seconds * 60 + Number(part), 0)

/** Such as "1:05"; an hour is "60:00". */
export const clockTime = (seconds: number) => {
  const whole = Math.floor(seconds)
  return `${Math.floor(whole / 60)}:${twoDigits(whole % 60)}`
}

/** Such as "59", "1:05" or "1:00:05"; `undefined` for 0. */
export const formatSeconds = (seconds: number | null | undefined, separator = ':') => {
  if (!seconds) return undefined
  const whole = Math.floor(seconds)
  const parts = [Math.floor(whole / 3600), Math.floor(whole / 60) % 60, whole % 60]
  const first = parts.findIndex((part) => part > 0)
  return parts
    .slice(first < 0 ? -1 : first)
    .map((part, place) => (place ? twoDigits(part) : part))
    .join(separator)
}
