import { getSettingChoices } from '@/domain/game/settingChoices'
import type { LeagueSettings } from '@/domain/league/types'
import type { EditorProps } from '../frame/ofLeague'

const USUAL_SIZE = '12'

export const teamValues = ({ maxTeams }: LeagueSettings) => ({
  maxTeams: maxTeams ? String(maxTeams) : USUAL_SIZE,
})

/** A league can't become smaller than it is already. */
export const sizeChoices = (catalogue: EditorProps['catalogue'], numTeams: number) =>
  getSettingChoices(catalogue?.maxTeams?.options).filter(
    ({ value }) => Number.parseInt(value, 10) >= numTeams,
  )
