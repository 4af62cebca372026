import { twoDigits } from './numbers'

/** Converts "01:00:05.5", "1:05" or "5" to seconds. */
export const secondsOf = (time: string) =>
  time.split(':').reduce((seconds, part) => seconds * 60 + Number(part), 0)

/** Such as "1:05"; an hour is "60:00". */
export const clockTime = (seconds: number) => {
  const whole = Math.floor(seconds)
  return `${Math.floor(whole / 60)}:${twoDigits(whole % 60)}`
}
