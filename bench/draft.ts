import { runAppCode } from './support/runAppCode'

// The work of a draft room that reconnects late in a long draft.
runAppCode('bench/draft/measure.ts')
