import { Page } from '../Page'

export const Players = () => <Page />
