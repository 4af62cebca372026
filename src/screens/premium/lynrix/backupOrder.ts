/** Puts those who were arranged into their new order; whoever isn't among them keeps his place. */
export const orderAround = (
  all: readonly string[],
  arranged: readonly string[],
): readonly string[] => {
  const next = arranged.values()
  return all.map((id) => (arranged.includes(id) ? (next.next().value ?? id) : id))
}
