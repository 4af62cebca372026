import type { ComponentType } from 'react'
import { Alerts } from './pages/Alerts'
import { Buttons } from './pages/Buttons'
import { Cards } from './pages/Cards'
import { Charts } from './pages/Charts'
import { Choices } from './pages/Choices'
import { ControlSets } from './pages/ControlSets'
import { Dashboard } from './pages/Dashboard'
import { Device } from './pages/Device'
import { Feed } from './pages/Feed'
import { Heroes } from './pages/Heroes'
import { Icons } from './pages/Icons'
import { Inputs } from './pages/Inputs'
import { LeagueCards } from './pages/LeagueCards'
import { Lists } from './pages/Lists'
import { Notices } from './pages/Notices'
import { PlayerCells } from './pages/PlayerCells'
import { Players } from './pages/Players'
import { Screens } from './pages/Screens'
import { Statistics } from './pages/Statistics'
import { StitchedStreams } from './pages/StitchedStreams'
import { Tables } from './pages/Tables'
import { Tabs } from './pages/Tabs'
import { Television } from './pages/Television'
import { Text } from './pages/Text'
import { Theme } from './pages/Theme'
import { VideoAds } from './pages/VideoAds'
import { VideoButtons } from './pages/VideoButtons'
import { VideoCaptions } from './pages/VideoCaptions'
import { VideoCards } from './pages/VideoCards'
import { VideoControls } from './pages/VideoControls'
import { VideoDrawer } from './pages/VideoDrawer'
import { Videos } from './pages/Videos'

/** Address → page. */
export const PAGES: Readonly<Record<string, ComponentType>> = {
  theme: Theme,
  icons: Icons,
  text: Text,
  buttons: Buttons,
  lists: Lists,
  cards: Cards,
  feed: Feed,
  leagueCards: LeagueCards,
  alerts: Alerts,
  notices: Notices,
  inputs: Inputs,
  choices: Choices,
  tabs: Tabs,
  screens: Screens,
  tables: Tables,
  players: Players,
  playerCells: PlayerCells,
  statistics: Statistics,
  charts: Charts,
  dashboard: Dashboard,
  device: Device,
  videoAds: VideoAds,
  videoButtons: VideoButtons,
  videoCaptions: VideoCaptions,
  videoCards: VideoCards,
  videoControls: VideoControls,
  controlSets: ControlSets,
  television: Television,
  videoDrawer: VideoDrawer,
  videos: Videos,
  heroes: Heroes,
  stitchedStreams: StitchedStreams,
}
