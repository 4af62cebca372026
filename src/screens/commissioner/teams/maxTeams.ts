import { getSettingChoices } from '@/domain/game/settingChoices'
import type { EditorProps } from '../frame/ofLeague'

/** A league can't become smaller than it is already. */
export const sizeChoices = (catalogue: EditorProps['catalogue'], numTeams: number) =>
  getSettingChoices(catalogue?.maxTeams?.options).filter(
    ({ value }) => Number.parseInt(value, 10) >= numTeams,
  )
