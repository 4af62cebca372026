/** `selfNamed(['A', 'B'])` is `{ A: 'A', B: 'B' }`. */
export const selfNamed = <const Name extends string>(names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key }
