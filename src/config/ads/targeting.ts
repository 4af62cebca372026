export type Targeting = Readonly<Record<string, string | boolean | null | undefined>>

/** These come from names, which may hold signs that the ad service doesn't take. */
const CLEANED: readonly string[] = ['categoryId', 'title']

const clean = (text: string) => text.replace(/[^A-Za-z0-9_ ]/g, '').replace(/ /g, '_')

/** The targeting as the ad service reads it; what has no value is left out. */
export const cleanTargeting = ({ test, ...targeting }: Targeting) => {
  const cleaned: Record<string, string> = { test: test ? 'on' : 'off' }
  for (const [key, value] of Object.entries(targeting)) {
    if (value === null || value === undefined || value === '') continue
    cleaned[key] = CLEANED.includes(key) ? clean(String(value)) : String(value)
  }
  return cleaned
}
