/*
 * Opens an account page whose address must first be fetched. The row shows that it is busy while
 * `findAccountPage` runs, then navigates to the web view with the address.
 */
import { useState } from 'react'
import { type ConnectedProps, connect } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { rememberPlace } from '@/navigation/rememberPlace'
import { SCREENS } from '@/navigation/screens'
import { SettingsRow } from '../SettingsRow'
import { type AccountPage, findAccountPage } from './accountPages'

/**
 * Reads nothing from the store; it just binds the action so that calling it returns the action's
 * promise.
 */
const connector = connect(null, { findAccountPage })

interface Props extends ConnectedProps<typeof connector> {
  readonly page: AccountPage
  /** Title of the opened page. */
  readonly pageTitle: string
  readonly title: string
}

/** A row that opens a page of the account site, with the user already signed in there. */
export const BaseAccountPageRow = ({ findAccountPage, page, pageTitle, title }: Props) => {
  const [isOpening, setOpening] = useState(false)

  const open = async () => {
    setOpening(true)
    // Must be taken before the wait. The returned function tells afterwards whether the user is
    // still at the same place.
    const isHere = rememberPlace()
    const URI = await findAccountPage(page)
    setOpening(false)
    // Without an address there is nothing to do, since `findAccountPage` has already told the
    // user. A user who has moved on meanwhile isn't pulled to the page.
    if (URI && isHere()) NavigationService.navigate(SCREENS.WEB_VIEW.KEY, { TITLE: pageTitle, URI })
  }
  return <SettingsRow isBusy={isOpening} onPress={open} title={title} />
}

export const AccountPageRow = connector(BaseAccountPageRow)
