import { LogDomain, LogManager } from '@/config/log/LogManager'

/** For developers. Neither tokens nor signatures belong here, though a receiver gets them. */
export const logCast = (message: string): void =>
  LogManager.log(LogDomain.DEBUG, `Casting: ${message}`)
