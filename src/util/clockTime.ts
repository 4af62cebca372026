import { twoDigits } from './numbers'

/** What "01:00:05.5", "1:05" or "5" comes to. */
export const secondsOf = (time: string) =>
  time.split(':').reduce((seconds, part) => seconds * 60 + Number(part), 0)

/** "1:05"; an hour reads "60:00". */
export const clockTime = (seconds: number) => {
  const whole = Math.floor(seconds)
  return `${Math.floor(whole / 60)}:${twoDigits(whole % 60)}`
}

/** "59", "1:05" or "1:00:05"; nothing for no time at all. */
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
