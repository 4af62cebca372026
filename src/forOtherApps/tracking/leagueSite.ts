import { setting } from '@/config/environment/hosts'
import { pageHost } from '@/platform/network/server'

const PRODUCTION_HOST = setting('PRODUCTION_SITE_HOST', 'www.qor.example')
const STAGING_TAG_HOST = setting('STAGING_TAG_HOST', 'tags-stage')

const DEVELOPMENT_MARKS = [
  'localhost',
  'dev',
  'int-',
  'integration-',
  'stage-',
  'staging-',
  STAGING_TAG_HOST,
]

/** Whether `hostName` is a development site. Default: the site that the app runs on. */
export const isLeagueSiteDev = (hostName = '', forceProduction = false): boolean => {
  const host = hostName || pageHost()
  return (
    !forceProduction &&
    !host.includes(PRODUCTION_HOST) &&
    DEVELOPMENT_MARKS.some((mark) => host.includes(mark))
  )
}

/** Report suites for the heartbeat, which measures how videos are watched. */
const HB_REPORT_SUITE = { DEV: 'qordev', PRD: 'dovidi' } as const

export const getHBReportSuite = (): string =>
  isLeagueSiteDev() ? HB_REPORT_SUITE.DEV : HB_REPORT_SUITE.PRD
