import { Page } from '../Page'

export const Charts = () => <Page />
