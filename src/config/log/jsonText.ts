/** A value as JSON; what JSON can't hold, in its own words. */
export const jsonText = (value: unknown): string => {
  try {
    return JSON.stringify(value) ?? String(value)
  } catch {
    return String(value)
  }
}
