import { MINUTE } from '@/util/durations'

/** Whoever comes back to home so soon finds there what seldom changes. */
export const FRESH_FOR = 5 * MINUTE
