import { Page } from '../Page'

export const Inputs = () => <Page />
