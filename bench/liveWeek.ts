import { runAppCode } from './support/runAppCode'

// Measures the app's work after each poll on a live Sunday, relative to parsing the reply.
runAppCode('bench/liveWeek/measure.ts')
