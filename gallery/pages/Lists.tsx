import { Page } from '../Page'

export const Lists = () => <Page />
