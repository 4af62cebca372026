const heard = (words: string) =>
  words
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()

/** Compares whole words: "Cedric Lee" doesn't contain "C. Lee". */
const says = (name: string, words: string) => !words || ` ${name} `.includes(` ${words} `)

/** A control's accessible name. It contains the visible text, which users of voice control say. */
export const spokenName = (written: string | undefined, name: string | undefined) => {
  if (!written || !name) return name ?? written
  const [read, said] = [heard(written), heard(name)]
  if (says(said, read)) return name
  return says(read, said) ? written : `${written}, ${name}`
}
