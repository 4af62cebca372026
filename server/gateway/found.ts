import { RequestError } from '../http/RequestError'

/** The first match; an empty list is refused with status 404. */
export const found = <Thing>([thing]: readonly (Thing | undefined)[]): Thing => {
  if (thing !== undefined) return thing
  throw new RequestError(404, 'notFound', 'We couldn’t find this.')
}
