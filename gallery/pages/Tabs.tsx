import { Page } from '../Page'

export const Tabs = () => <Page />
