import { timeZones } from './settings'

const { here, times } = timeZones

interface Options {
  readonly timeZone?: string
}

/** The app uses only the numbers of a date and time, and the name of the phone's time zone. */
class DateTimeFormat {
  private readonly timeZone: string
  private readonly minutesAhead: number

  constructor(_language?: string, { timeZone = here }: Options = {}) {
    const time = times[timeZone]
    if (!time) throw new RangeError(`The simulated phone has no time zone ${timeZone}`)
    this.timeZone = timeZone
    this.minutesAhead = time.minutesAhead
  }

  formatToParts(date: Date) {
    const shown = new Date(date.getTime() + this.minutesAhead * 60_000)
    const parts = {
      day: shown.getUTCDate(),
      hour: shown.getUTCHours(),
      minute: shown.getUTCMinutes(),
      month: shown.getUTCMonth() + 1,
      year: shown.getUTCFullYear(),
    }
    return Object.entries(parts).map(([type, value]) => ({ type, value: String(value) }))
  }

  resolvedOptions() {
    return { timeZone: this.timeZone }
  }
}

/** On a phone, Android provides these functions to the script engine. */
export const installIntl = () => {
  Object.assign(globalThis, { Intl: { DateTimeFormat } })
  Date.prototype.toLocaleDateString = function () {
    return `${this.getMonth() + 1}/${this.getDate()}/${this.getFullYear()}, ${times[here]?.name}`
  }
  Number.prototype.toLocaleString = function () {
    const [whole = '', fraction] = String(this).split('.')
    const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',')
    return fraction ? `${grouped}.${fraction.slice(0, 3)}` : grouped
  }
}
