import { Page } from '../Page'

export const Statistics = () => <Page />
