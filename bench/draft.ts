import { runAppCode } from './support/runAppCode'

// The app's work when a user reconnects to the draft room after the last pick of a long draft.
runAppCode('bench/draft/measure.ts')
