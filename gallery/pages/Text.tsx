import { Page } from '../Page'

export const Text = () => <Page />
