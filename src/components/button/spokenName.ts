const heard = (words: string) =>
  words
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()

/** A control's name: whoever steers by voice says what stands on it, so the name holds that. */
export const spokenName = (written: string | undefined, name: string | undefined) => {
  if (!written || !name) return name ?? written
  const [read, said] = [heard(written), heard(name)]
  if (said.includes(read)) return name
  return read.includes(said) ? written : `${written}, ${name}`
}
