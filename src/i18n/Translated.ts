/** The same keys as another table, with texts of one's own; a list may say it in more or fewer. */
export type Translated<Texts> = {
  readonly [Key in keyof Texts]: Texts[Key] extends string
    ? string
    : Texts[Key] extends readonly (infer Item)[]
      ? readonly (Item extends string ? string : Translated<Item>)[]
      : Translated<Texts[Key]>
}
