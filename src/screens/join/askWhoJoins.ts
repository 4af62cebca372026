import { askForAccount } from '@/auth/askForAccount'

/** Only somebody with an account can have a team. Tells whether there is one now. */
export const askWhoJoins = () => askForAccount('qorid-nav-prm-home_join_a_league')
