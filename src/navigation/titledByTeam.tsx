/*
 * Lets a screen's `teamName` prop control the navigator's header, and hands the screen all its
 * props unchanged.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { type ComponentType, useLayoutEffect } from 'react'

interface HeaderOptions {
  readonly headerShown: boolean
  readonly title?: string
}

interface OfTeam {
  readonly teamName: string | null
}

/** Shows `teamName` as the screen's title; `null` hides the header. */
export const titledByTeam = <Props extends object>(Screen: ComponentType<Props>) => {
  const ScreenOfTeam = (props: OfTeam & Props) => {
    const { teamName } = props
    const navigation =
      useNavigation<NavigationProp<ParamListBase, string, undefined, never, HeaderOptions>>()
    // A layout effect runs before the screen is painted, so an outdated title doesn't flash.
    useLayoutEffect(() => {
      // An empty name shows the header but sends no `title`, leaving the one already set.
      navigation.setOptions({
        headerShown: teamName !== null,
        ...(teamName && { title: teamName }),
      })
    }, [navigation, teamName])
    return <Screen {...props} />
  }
  return ScreenOfTeam
}
