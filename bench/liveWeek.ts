import { runAppCode } from './support/runAppCode'

// The app's work at every poll on a live Sunday, without reading the reply.
runAppCode('bench/liveWeek/measure.ts')
