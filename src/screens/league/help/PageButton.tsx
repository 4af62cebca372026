/*
 * Draws a button that opens a help page in the app's web view, or nothing if the page rules out
 * the selected league. The connector answers that question from the store, so the button comes and
 * goes with the league's settings.
 */
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { Button } from '@/components/button/Button'
import { getSelectedLeague } from '@/domain/selected/selectors'
import { debouncedNavigate } from '@/navigation/navigationFunctions'
import { SCREENS } from '@/navigation/screens'
import type { RootState } from '@/store/types'
import type { HelpPage } from './learnMore'

interface OwnProps {
  readonly page: HelpPage
}

/**
 * Nothing but an explicit `false` hides the button. A page without `isFor` gives undefined here,
 * and so is shown. Without a selected league, `isFor` is called with undefined.
 */
const connector = connect((state: RootState, { page }: OwnProps) => ({
  isShown: page.isFor?.(getSelectedLeague(state)?.settings) !== false,
}))

const BasePageButton = ({ isShown, page }: ConnectedProps<typeof connector> & OwnProps) => {
  const { TITLE, URI } = page
  // Leaves out `isFor`, a function, which can't be part of the route's parameters.
  const open = () => debouncedNavigate(SCREENS.WEB_VIEW.KEY, { TITLE, URI })
  return isShown ? (
    <View style={styles.button}>
      <Button accessibilityLabel={TITLE} onPress={open} text>
        {TITLE}
      </Button>
    </View>
  ) : null
}

/** Opens a web page, if the selected league needs it. */
export const PageButton = connector(BasePageButton)

const styles = StyleSheet.create({ button: { marginVertical: 8 } })
