import { Page } from '../Page'

export const Choices = () => <Page />
