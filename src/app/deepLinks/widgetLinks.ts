/*
 * Derives the reports for widget links from two base reports, one for matchups and one for live
 * games. The variants replace only the `linkType`.
 */
import type { ActionTrackingData } from '@/tracking/trackingData'
import { trackingValues } from '@/tracking/trackingValues'

/**
 * Each spread below makes a copy, so the `linkType` of one row, such as `matchupteam`, doesn't
 * change the base or other rows.
 */
const { widgetGameCenterMatchup: matchup, widgetLiveGames: liveGame } = trackingValues.action

/** The link's "widgetlink" parameter → the report of a press on a home screen widget. */
export const WIDGET_LINKS: ReadonlyMap<string | undefined, ActionTrackingData> = new Map([
  ['matchup', matchup],
  ['matchupteam', { ...matchup, linkType: 'Team Access Point' }],
  ['matchupleague', { ...matchup, linkType: 'League Access Point' }],
  ['matchupleaguemanage', { ...matchup, linkType: 'League Manage Access Point' }],
  ['matchupleaguesettings', { ...matchup, linkType: 'League Settings Access Point' }],
  ['livegamenational', liveGame],
  ['livegameregional', { ...liveGame, linkType: 'Live Regional Access Point' }],
  ['nonlivegame', { ...liveGame, linkType: 'Watch Live Access Point' }],
  ['livegamenetworkexclusive', { ...liveGame, linkType: 'QORN Access Point' }],
])
