import { Page } from '../Page'

export const Tables = () => <Page />
