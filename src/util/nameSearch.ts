/** Signs that users often leave out: "dj obrien" finds "D.J. O’Brien". */
const SIGNS = /[.,&'‘’-]/g
const ACCENTS = /[\u0300-\u036f]/g

const wordsOf = (text: string) =>
  text.normalize('NFD').replace(ACCENTS, '').toLowerCase().split(/\s+/).filter(Boolean)

/**
 * Returns a function that tells whether a name has all the words that the user typed, or parts of
 * them. A single letter beside other words is an initial, as in "j zallaside".
 */
export const nameSearch = (typed: string) => {
  const sought = wordsOf(typed.replace(SIGNS, ' '))
  const isInitial = (part: string) => part.length === 1 && sought.length > 1
  return (name: string | null | undefined): boolean => {
    if (!sought.length) return true
    const written = name ?? ''
    const words = wordsOf(`${written.replace(SIGNS, ' ')} ${written.replace(SIGNS, '')}`)
    return sought.every((part) =>
      words.some((word) => (isInitial(part) ? word.startsWith(part) : word.includes(part))),
    )
  }
}
