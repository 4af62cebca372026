import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { recordAt } from '@/util/shapeRecord'
import type { RouteScreen } from './withRouteParams'

interface HeaderOptions {
  readonly headerShown: boolean
  readonly title?: string
}

/** A screen that goes by the name of the team for which it was opened; null leaves out its bar. */
export const titledByTeam = (Screen: RouteScreen): RouteScreen => {
  const ScreenOfTeam: RouteScreen = (props) => {
    const navigation =
      useNavigation<NavigationProp<ParamListBase, string, undefined, never, HeaderOptions>>()
    const { teamName } = recordAt(props.route.params)
    useLayoutEffect(() => {
      const title = typeof teamName === 'string' && teamName ? { title: teamName } : {}
      navigation.setOptions({ headerShown: teamName !== null, ...title })
    }, [navigation, teamName])
    return <Screen {...props} />
  }
  return ScreenOfTeam
}
