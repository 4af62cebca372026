/** The same keys as `Texts`, with other texts. Lists may differ in length. */
export type Translated<Texts> = {
  readonly [Key in keyof Texts]: Texts[Key] extends string
    ? string
    : Texts[Key] extends readonly (infer Item)[]
      ? readonly (Item extends string ? string : Translated<Item>)[]
      : Translated<Texts[Key]>
}
