import { twoDigits } from '@/util/numbers'

/** "01:05", and from an hour on "1:02:05". */
export const timeToFormatted = (seconds: number): string => {
  // Rounded as a whole, or the last half second of a minute would read "00:60".
  const whole = Math.max(0, Math.round(seconds))
  const hours = Math.floor(whole / 3600)
  const clock = [Math.floor((whole % 3600) / 60), whole % 60].map(twoDigits).join(':')
  return hours ? `${hours}:${clock}` : clock
}

/** For a moment of a video: it shows a second once that has come. */
export const momentToFormatted = (seconds: number): string => timeToFormatted(Math.floor(seconds))
