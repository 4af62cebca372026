import { runAppCode } from './support/runAppCode'

// Measures the app's work when a user reconnects after the last pick of a long draft.
runAppCode('bench/draft/measure.ts')
