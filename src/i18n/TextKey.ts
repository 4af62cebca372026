import type { ScreenKey } from '@/navigation/screens'
import type { TEXTS_EN } from './textsEn'

type List = readonly unknown[]

type PathsOf<Texts> = {
  [Key in keyof Texts & string]: Texts[Key] extends string
    ? Key
    : Texts[Key] extends List
      ? never
      : `${Key}.${PathsOf<Texts[Key]>}`
}[keyof Texts & string]

type GroupsOf<Texts> = {
  [Key in keyof Texts & string]: Texts[Key] extends string
    ? never
    : Texts[Key] extends List
      ? Key
      : Key | `${Key}.${GroupsOf<Texts[Key]>}`
}[keyof Texts & string]

/** Texts that only the server sends. */
type ServerKey = `upsell.hero.${'headline' | 'subHeadline'}`

/** The dotted path of a text, including the titles of screens. */
export type TextKey =
  PathsOf<typeof TEXTS_EN> | ServerKey | `${'navigation' | 'titles'}.${ScreenKey}`

/** The path of a list or a record of texts. */
export type GroupKey = GroupsOf<typeof TEXTS_EN>
