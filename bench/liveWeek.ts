import { runAppCode } from './support/runAppCode'

// What the app does at every poll of a live Sunday, beside reading the reply.
runAppCode('bench/liveWeek/measure.ts')
