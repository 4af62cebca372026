/*
 * Checks which console channels `Logger` writes to at each level, and that it is silent before
 * `enable` and after `disable`.
 */
import { Level, Logger } from './VizbeeLogger'

const CHANNELS = ['error', 'warn', 'info', 'debug'] as const

test.each([
  [Level.Error, ['error']],
  [Level.Warn, ['error', 'warn']],
  [Level.Info, ['error', 'warn', 'info']],
  [Level.Debug, ['error', 'warn', 'info', 'debug']],
])(
  'at the level "%s", messages of this and all more severe levels are logged, if logging is on',
  (level, channels) => {
    const written: unknown[] = []
    for (const channel of CHANNELS) {
      jest.spyOn(console, channel).mockImplementation((...[line, more]: unknown[]) => {
        expect(line).toMatch(/^\[\d{4}-.+Z]\[VIZBEE] connected$/)
        written.push([channel, more])
      })
    }
    const writeAll = () => {
      for (const channel of CHANNELS) Logger[channel]('connected', 7)
    }
    Logger.setLevel(level)
    writeAll()
    Logger.enable()
    writeAll()
    Logger.disable()
    writeAll()
    // Of the three rounds one is written: `Level.Warn` gives `['error', 7]` and `['warn', 7]`. The
    // 7 shows that further arguments are passed on.
    expect(written).toEqual(channels.map((channel) => [channel, 7]))
    jest.restoreAllMocks()
  },
)
