import { execFileSync } from 'node:child_process'
import path from 'node:path'

const APP = path.join(__dirname, '../..')

interface Options {
  /** Further options of `expo export`. */
  readonly options?: readonly string[]
  readonly platform?: string
  /** Folder of the app to build. Default: this app. */
  readonly project?: string
  readonly settings?: Readonly<Record<string, string>>
}

/** Builds a release and returns its folder. */
export const buildApp = (
  name: string,
  { options = [], platform = 'web', project = APP, settings }: Options = {},
) => {
  const folder = path.join(APP, '.tmp/bench', name)
  const args = ['expo', 'export', ...options, '--platform', platform, '--output-dir', folder]
  execFileSync('npx', args, {
    cwd: project,
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...settings },
    stdio: ['ignore', 'ignore', 'inherit'],
  })
  // Apps for comparison aren't packed.
  if (platform === 'web' && project === APP) {
    execFileSync(process.execPath, ['scripts/web/pack.mjs', folder], { cwd: APP, stdio: 'inherit' })
  }
  return folder
}

/** The folder of the build in WEB_ROOT, or of a new build. */
export const findApp = () => {
  const { WEB_ROOT } = process.env
  return WEB_ROOT ? path.resolve(WEB_ROOT) : buildApp('app')
}
