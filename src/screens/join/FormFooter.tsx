/*
 * Takes the league errors from the store and draws them above the children, so a page that uses
 * the footer passes no errors itself.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { narrowColumn } from '@/components/card/cardColumn'
import { getErrors } from '@/store/errors'
import type { RootState } from '@/store/types'
import { FormErrors } from './FormErrors'

/**
 * Selects the errors alone, so that other changes in the store don't draw the footer again.
 */
const connector = connect(({ leagueState }: RootState) => ({ errors: leagueState.errors }))

const BaseFormFooter = ({
  children,
  errors,
}: PropsWithChildren<ConnectedProps<typeof connector>>) => (
  <View style={styles.footer}>
    <FormErrors messages={getErrors({ state: { errors } })} />
    {children}
  </View>
)

/** A page's footer, with the server's errors above the button. */
export const FormFooter = connector(BaseFormFooter)

const styles = StyleSheet.create({ footer: { ...narrowColumn, gap: 8 } })
