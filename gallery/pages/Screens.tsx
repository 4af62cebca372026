import { Page } from '../Page'

export const Screens = () => <Page />
