import type { ConfigState } from '@/store/configSlice'
import { TITLES } from './es/titles'
import { resourcesOf } from './resourcesOf'
import { TEXTS_EN } from './textsEn'
import { TEXTS_ES } from './textsEs'

interface Source {
  readonly configState: ConfigState | undefined
}

/** All texts of the app. Groups that the server sends replace the app's. */
export const langResources = ({ configState }: Source) =>
  resourcesOf({
    configState,
    english: TEXTS_EN,
    spanish: { ...TEXTS_ES, titles: TITLES },
  })
