import { Page } from '../Page'

export const LeagueCards = () => <Page />
