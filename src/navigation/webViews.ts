/** Help and legal pages. `CONFIG_KEY` is the key of their address in the server's configuration. */
export const WEB_VIEWS = {
  ABOUT_NIELSEN_MEASUREMENT: {
    CONFIG_KEY: 'nielsen.dtvr.url',
    TITLE: 'About Nielsen Measurement',
  },
  ADDING_DROPPING_TRADING_PLAYERS: {
    CONFIG_KEY: 'adding.dropping.trading.players.url',
    TITLE: 'Adding, Dropping, & Trading Players',
  },
  DELETE_MY_ACCOUNT: { CONFIG_KEY: 'delete.my.account.url', TITLE: 'Delete My Account' },
  FAQ: { CONFIG_KEY: 'settings.digital.care.submit.request.url', TITLE: 'FAQ & Customer Service' },
  PRIVACY_POLICY: { CONFIG_KEY: 'settings.privacy.policy.url', TITLE: 'Privacy Policy' },
  TERMS_AND_CONDITIONS: {
    CONFIG_KEY: 'settings.terms.and.conditions.url',
    TITLE: 'Terms and Conditions',
  },
} as const
