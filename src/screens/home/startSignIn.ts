/*
 * Asks for an account from home, without waiting for the outcome.
 */
import { askForAccount } from '@/auth/askForAccount'

export const startSignIn = () => {
  askForAccount('qorid-nav-prm-home_sign_in_button')
}
