import { doesExist } from '@/util/values'
import type { Changes } from './useEditor'

/** Returns the changed values of `fields`, for a request. */
export const chosenOf = <Values extends object, Field extends keyof Values>(
  changes: Changes<Values>,
  fields: readonly Field[],
): Partial<Pick<Values, Field>> =>
  Object.fromEntries(
    fields.filter((field) => doesExist(changes[field])).map((field) => [field, changes[field]]),
  ) as Partial<Pick<Values, Field>>
