import { getSettingChoices } from '@/domain/game/settingChoices'
import type { EditorProps } from '../frame/ofLeague'

/** The sizes that the league can be set to. Each has room for all of its teams. */
export const sizeChoices = (catalogue: EditorProps['catalogue'], numTeams: number) =>
  getSettingChoices(catalogue?.maxTeams?.options).filter(
    ({ value }) => Number.parseInt(value, 10) >= numTeams,
  )
