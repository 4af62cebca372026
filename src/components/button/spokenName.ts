const heard = (words: string) =>
  words
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()

/** Whole words count: "Cedric Lee" doesn't say "C. Lee". */
const says = (name: string, words: string) => !words || ` ${name} `.includes(` ${words} `)

/** A control's name: whoever steers by voice says what stands on it, so the name holds that. */
export const spokenName = (written: string | undefined, name: string | undefined) => {
  if (!written || !name) return name ?? written
  const [read, said] = [heard(written), heard(name)]
  if (says(said, read)) return name
  return says(read, said) ? written : `${written}, ${name}`
}
