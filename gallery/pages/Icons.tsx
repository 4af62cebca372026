import { Page } from '../Page'

export const Icons = () => <Page />
