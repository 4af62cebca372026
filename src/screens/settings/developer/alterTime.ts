export interface Moment {
  /** Whose calendar date counts. */
  readonly date: Date
  /** Whose time of day counts. */
  readonly time: Date
}

/** In the device's own time zone. */
export const alterTime = ({ date, time }: Moment) => {
  const altered = new Date(date)
  altered.setHours(time.getHours(), time.getMinutes(), time.getSeconds(), 0)
  return altered
}
