/*
 * Wraps a screen so that its header shows the team name from the route's params, while the screen
 * itself gets its props unchanged.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import type { RouteScreen } from '@/navigation/withRouteParams'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'

interface HeaderOptions {
  readonly title: string
}

/** A screen that goes by the name of the team for which it was opened. */
export const titledByTeam = (Screen: RouteScreen): RouteScreen => {
  const ScreenOfTeam: RouteScreen = (props) => {
    const navigation =
      useNavigation<NavigationProp<ParamListBase, string, undefined, never, HeaderOptions>>()
    const title = textOrEmpty(recordAt(props.route.params).teamName)
    // A layout effect runs before the screen is painted. Without a team name, the header keeps the
    // title it has.
    useLayoutEffect(() => {
      if (title) navigation.setOptions({ title })
    }, [navigation, title])
    return <Screen {...props} />
  }
  return ScreenOfTeam
}
