import { Page } from '../Page'

export const Alerts = () => <Page />
