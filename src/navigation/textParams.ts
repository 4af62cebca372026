import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

/** Reads a route's parameters of these names as texts; what the route lacks is empty. */
export const textParams =
  <const Name extends string>(...names: readonly Name[]) =>
  (params: unknown) => {
    const sent = recordAt(params)
    // Object.fromEntries forgets which names it was given.
    return Object.fromEntries(names.map((name) => [name, textOrEmpty(sent[name])])) as {
      readonly [Key in Name]: string
    }
  }
