import { askForAccount } from '@/auth/askForAccount'

/** Asks for a sign-in if needed. Resolves with whether the user is signed in. */
export const requireAccount = () => askForAccount('qorid-nav-prm-home_join_a_league')
