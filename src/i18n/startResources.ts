import type { ConfigState } from '@/store/configSlice'
import { START as START_EN } from './en/start'
import { START as START_ES } from './es/start'
import { resourcesOf } from './resourcesOf'

interface Source {
  readonly configState: ConfigState | undefined
}

/** The texts of the first view. `loadScreenTexts` loads the others. */
export const startResources = ({ configState }: Source) =>
  resourcesOf({
    configState,
    english: START_EN,
    spanish: START_ES,
  })
