import { useState } from 'react'
import { useShown } from '@/loading/useShown'
import { NavigationService } from './NavigationService'

/** The league for which a screen was opened. The screen closes if the user selects another one. */
export const useOpenedLeague = (isFocused: boolean, selectedLeagueId: string) => {
  const [leagueId] = useState(selectedLeagueId)
  useShown(isFocused && selectedLeagueId !== leagueId, () => NavigationService.goBack())
  return leagueId
}
