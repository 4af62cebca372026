/*
 * Draws a heading, a text and a footer around the content of a trade builder step, and makes sure
 * that the data of the trade week is there first. Whether a step loads depends on `tradeeTeamId`
 * and on `isHeld`: without a team it loads in any case, with one only if the data isn't held. The
 * loading and failure screens replace the whole step, children and footer included.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { type ConnectedProps, connect } from 'react-redux'
import { LoadFailure } from '@/components/loadFailure/LoadFailure'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { useLoadOnce } from '@/loading/useLoad'
import { useOpenedLeague } from '@/navigation/useOpenedLeague'
import type { FocusProps } from '@/navigation/withNavigationFocus'
import { loadTradeWeek } from '../tradeLoads'
import type { BuilderView } from './builderView'

const connector = connect(null, { loadTradeWeek })

interface Props extends ConnectedProps<typeof connector>, FocusProps {
  readonly avoidKeyboard?: boolean
  readonly footer: ReactNode
  readonly text: string
  readonly title: string
  /** The other team. `undefined` in the first step, where it is chosen. */
  readonly tradeeTeamId?: string
  /**
   * Just the two fields that the frame reads, so a step can pass its whole builder view or a
   * smaller object.
   */
  readonly view: Pick<BuilderView, 'id' | 'isHeld'>
}

/** The frame of the trade builder's screens. The first one loads the data for all of them. */
export const BaseBuilderStep = ({
  avoidKeyboard,
  children,
  footer,
  isFocused,
  text,
  title,
  tradeeTeamId,
  view,
  ...props
}: PropsWithChildren<Props>) => {
  const { id, isHeld } = view
  const { leagueId, season, week } = id
  // The first step has no `tradeeTeamId`, so it passes false here even while it has focus.
  useOpenedLeague(isFocused && Boolean(tradeeTeamId), leagueId)
  // Later steps only load after a reload in a browser, when the data is missing.
  const isLoading = !tradeeTeamId || !isHeld
  const load = () => props.loadTradeWeek(id)
  // The hook is called on each render, as React requires, and its first argument decides whether
  // it may load. Another league, season or week asks for a new load.
  const { reload, status } = useLoadOnce(isFocused && isLoading, load, [leagueId, season, week])

  // The first step waits here even when older data is held, whereas a later step with held data
  // has `isLoading` false and goes straight to its content.
  if (isLoading && status === 'loading') return <ScreenContainer loading />
  // A failed load matters only when there is nothing to show. If data is held from before, the
  // step carries on with it.
  if (!isHeld && status === 'failed') {
    return (
      <ScreenContainer>
        <LoadFailure onPress={reload} text="Couldn’t load teams" />
      </ScreenContainer>
    )
  }
  return (
    <ScreenContainer avoidKeyboard={avoidKeyboard} footer={footer} scroll style={styles.screen}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text sentences style={styles.text}>
          {text}
        </Text>
      </View>
      {children}
    </ScreenContainer>
  )
}

export const BuilderStep = connector(BaseBuilderStep)

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.WILD_SAND },
  heading: { alignItems: 'center', padding: 16 },
  title: LETTERING.heading,
  text: { ...LETTERING.text, textAlign: 'center' },
})
