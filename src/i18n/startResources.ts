import type { ConfigState } from '@/store/configSlice'
import { SETTINGS as SETTINGS_EN } from './en/settings'
import { START as START_EN } from './en/start'
import { SETTINGS as SETTINGS_ES } from './es/settings'
import { START as START_ES } from './es/start'
import { resourcesOf } from './resourcesOf'

interface Source {
  readonly configState: ConfigState | undefined
}

/** The texts of the first view; `loadScreenTexts` brings those of all other screens. */
export const startResources = ({ configState }: Source) =>
  resourcesOf({
    configState,
    english: { ...START_EN, ...SETTINGS_EN },
    spanish: { ...START_ES, ...SETTINGS_ES },
  })
