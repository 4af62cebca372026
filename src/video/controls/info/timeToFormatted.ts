import { twoDigits } from '@/util/numbers'

/** "01:05"; with hours "1:02:05". */
export const timeToFormatted = (seconds: number): string => {
  // Round first: otherwise the last half second of a minute would show as "00:60".
  const whole = Math.max(0, Math.round(seconds))
  const hours = Math.floor(whole / 3600)
  const clock = [Math.floor((whole % 3600) / 60), whole % 60].map(twoDigits).join(':')
  return hours ? `${hours}:${clock}` : clock
}

/** For positions in a video: rounds down, so that a second shows once it is complete. */
export const momentToFormatted = (seconds: number): string => timeToFormatted(Math.floor(seconds))
