import { parseJson } from '@/util/parseJson'

interface AppConfig {
  readonly extra?: { readonly settings?: Readonly<Record<string, unknown>> }
  readonly version?: string
}

// The bundler puts the settings in place of this variable. `expo-constants` would read it, too, but
// brings much that browsers don't need.
export const appConfig = parseJson(process.env.APP_MANIFEST) as AppConfig | undefined
