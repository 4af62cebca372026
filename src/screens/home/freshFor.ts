import { MINUTE } from '@/util/durations'

/** Rarely changing sections of home aren't loaded again within this time, in ms. */
export const FRESH_FOR = 5 * MINUTE
