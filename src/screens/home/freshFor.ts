import { MINUTE } from '@/util/durations'

/** In ms. Home doesn't load rarely changing data again within this time. */
export const FRESH_FOR = 5 * MINUTE
