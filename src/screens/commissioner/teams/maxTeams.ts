import { getSettingChoices } from '@/domain/game/settingChoices'
import type { EditorProps } from '../frame/ofLeague'

/** The league's possible sizes, which have room for all of its teams. */
export const sizeChoices = (catalogue: EditorProps['catalogue'], numTeams: number) =>
  getSettingChoices(catalogue?.maxTeams?.options).filter(
    ({ value }) => Number.parseInt(value, 10) >= numTeams,
  )
