export type Targeting = Readonly<Record<string, string | boolean | null | undefined>>

/** Keys whose values can contain characters that the ad service doesn't accept. */
const CLEANED: readonly string[] = ['categoryId', 'title']

const clean = (text: string) => text.replace(/[^A-Za-z0-9_ ]/g, '').replace(/ /g, '_')

/** Converts the targeting for the ad service. Empty values are left out. */
export const cleanTargeting = ({ test, ...targeting }: Targeting) => {
  const cleaned: Record<string, string> = { test: test ? 'on' : 'off' }
  for (const [key, value] of Object.entries(targeting)) {
    if (value === null || value === undefined || value === '') continue
    cleaned[key] = CLEANED.includes(key) ? clean(String(value)) : String(value)
  }
  return cleaned
}
