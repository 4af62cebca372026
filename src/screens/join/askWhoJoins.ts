import { askForAccount } from '@/auth/askForAccount'

/** Asks for a sign-in if needed. Resolves with whether the user has an account now. */
export const askWhoJoins = () => askForAccount('qorid-nav-prm-home_join_a_league')
