/** The value as JSON, or as `String(value)` if JSON can't represent it. */
export const jsonText = (value: unknown): string => {
  try {
    return JSON.stringify(value) ?? String(value)
  } catch {
    return String(value)
  }
}
