import { runAppCode } from './support/runAppCode'

// What a draft room does when its line comes back late in a long draft.
runAppCode('bench/draft/measure.ts')
