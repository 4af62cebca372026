import { Page } from '../Page'

export const Cards = () => <Page />
