/** What is written to the console, from what is wrong to what only a developer wants to know. */
export const Level = {
  Error: 'error',
  Warn: 'warn',
  Info: 'info',
  Debug: 'debug',
} as const

type LevelName = (typeof Level)[keyof typeof Level]

const LEVELS: readonly LevelName[] = Object.values(Level)

/**
 * For developers, who switch it on. Neither tokens nor signatures belong here, though a receiver
 * gets them.
 */
class VizbeeLogger {
  currentLevel: LevelName = Level.Info
  enableLogging = false

  setLevel(level: LevelName): void {
    this.currentLevel = level
  }

  enable(): void {
    this.enableLogging = true
  }

  disable(): void {
    this.enableLogging = false
  }

  readonly error = this.writer(Level.Error)
  readonly warn = this.writer(Level.Warn)
  readonly info = this.writer(Level.Info)
  readonly debug = this.writer(Level.Debug)

  private writer(level: LevelName) {
    return (message: string, ...more: readonly unknown[]): void => {
      if (!this.canLog(level)) return
      // biome-ignore lint/suspicious/noConsole: this is what a developer has switched on
      console[level](`[${new Date().toISOString()}][VIZBEE] ${message}`, ...more)
    }
  }

  private canLog(level: LevelName): boolean {
    return this.enableLogging && LEVELS.indexOf(level) <= LEVELS.indexOf(this.currentLevel)
  }
}

export const Logger = new VizbeeLogger()
