import { Page } from '../Page'

export const Dashboard = () => <Page />
