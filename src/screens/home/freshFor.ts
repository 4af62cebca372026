import { MINUTE } from '@/util/durations'

/** In ms. Home's rarely changing data counts as up to date for this long. */
export const FRESH_FOR = 5 * MINUTE
