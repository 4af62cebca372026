/** How important a message is; errors come first. */
export const Level = {
  Error: 'error',
  Warn: 'warn',
  Info: 'info',
  Debug: 'debug',
} as const

type LevelName = (typeof Level)[keyof typeof Level]

const LEVELS: readonly LevelName[] = Object.values(Level)

/**
 * The log of casting, off until a developer switches it on. Never log the tokens and signatures
 * that are sent to televisions.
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
      // biome-ignore lint/suspicious/noConsole: only when a developer has switched it on
      console[level](`[${new Date().toISOString()}][VIZBEE] ${message}`, ...more)
    }
  }

  private canLog(level: LevelName): boolean {
    return this.enableLogging && LEVELS.indexOf(level) <= LEVELS.indexOf(this.currentLevel)
  }
}

export const Logger = new VizbeeLogger()
