import { execFileSync } from 'node:child_process'
import path from 'node:path'

const APP = path.join(__dirname, '../..')

interface Options {
  readonly platform?: string
  /** The folder of another app than this one. */
  readonly project?: string
  readonly settings?: Readonly<Record<string, string>>
}

/** Builds an app as it is released, and answers with the folder that holds it. */
export const buildApp = (
  name: string,
  { platform = 'web', project = APP, settings }: Options = {},
) => {
  const folder = path.join(APP, '.tmp/bench', name)
  execFileSync('npx', ['expo', 'export', '--platform', platform, '--output-dir', folder], {
    cwd: project,
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...settings },
    stdio: ['ignore', 'ignore', 'inherit'],
  })
  // Other apps, which this one is compared with, stay as the toolkit builds them.
  if (platform === 'web' && project === APP) {
    execFileSync(process.execPath, ['scripts/web/pack.mjs', folder], { cwd: APP, stdio: 'inherit' })
  }
  return folder
}

/** The app as it is released: the build that WEB_ROOT names, or a new one. */
export const findApp = () => {
  const { WEB_ROOT } = process.env
  return WEB_ROOT ? path.resolve(WEB_ROOT) : buildApp('app')
}
