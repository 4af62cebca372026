import { RequestError } from '../http/RequestError'

/** The first of the things that a request can be about. */
export const found = <Thing>([thing]: readonly (Thing | undefined)[]): Thing => {
  if (thing !== undefined) return thing
  throw new RequestError(404, 'notFound', 'The league has nothing under that name.')
}
