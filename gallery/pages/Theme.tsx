import { Page } from '../Page'

export const Theme = () => <Page />
