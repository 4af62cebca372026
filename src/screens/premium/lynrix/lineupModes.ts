import { LYNRIX } from '@/domain/team/selectors'

/** The lineup assistant's modes. Each one changes more of the lineup than the one before it. */
export const LINEUP_MODES = [
  { linkName: 'Off', lynrix: null, texts: 'velora.lynrixSettings.manual' },
  {
    linkName: 'Auto-Swap Inactives',
    lynrix: LYNRIX.AUTO_SWAP_INACTIVES,
    texts: 'velora.lynrixSettings.autoSwapInactives',
  },
  {
    linkName: 'Auto-Optimize Lineup',
    lynrix: LYNRIX.AUTO_OPTIMIZE_LINEUP,
    texts: 'velora.lynrixSettings.autoOptimizeLineup',
  },
] as const

export type LineupMode = (typeof LINEUP_MODES)[number]
