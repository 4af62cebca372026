/** Messages that the account site's pages post to their web view. */
export const QORID_WEBVIEW_EVENT_TYPES = {
  LOGOUT_SUCCESS: 'qorid-logout-success',
  PASSWORD_UPDATED: 'qorid-password-updated',
  CLOSE_WEB_VIEW: 'qorid-close-web-view',
  ACCOUNT_DELETED: 'qorid-account-deleted',
} as const
