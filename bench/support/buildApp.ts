import path from 'node:path'
import { OFFLINE, PROGRAMS, run } from '../../scripts/programs.mjs'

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
  const expo = path.join(APP, PROGRAMS.expo)
  run([expo, 'export', ...options, '--platform', platform, '--output-dir', folder], {
    cwd: project,
    env: { ...OFFLINE, ...settings },
    stdio: ['ignore', 'ignore', 'inherit'],
  })
  // Apps for comparison aren't packed.
  if (platform === 'web' && project === APP) {
    run(['scripts/web/pack.mjs', folder], { cwd: APP })
  }
  return folder
}

/** The folder of the build in WEB_ROOT, or of a new build. */
export const findApp = () => {
  const { WEB_ROOT } = process.env
  return WEB_ROOT ? path.resolve(WEB_ROOT) : buildApp('app')
}
