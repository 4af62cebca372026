import { getRequest } from '../request'

interface SeasonWeek {
  readonly season?: number | string | undefined
  readonly week?: number | string | undefined
}

/** The real league's data from the game's backend. */
export const Qor = {
  schedule: (params: SeasonWeek = {}) =>
    getRequest({ apiEndpoint: 'qor/schedule', apiVersion: 'v2', params }),
}
