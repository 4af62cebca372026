import { twoDigits } from '@/util/numbers'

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
