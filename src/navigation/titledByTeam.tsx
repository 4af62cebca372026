import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native'
import { type ComponentType, useLayoutEffect } from 'react'

interface HeaderOptions {
  readonly headerShown: boolean
  readonly title?: string
}

interface OfTeam {
  readonly teamName: string | null
}

/** A screen that goes by the name of the team for which it was opened; null leaves out its bar. */
export const titledByTeam = <Props extends object>(Screen: ComponentType<Props>) => {
  const ScreenOfTeam = (props: OfTeam & Props) => {
    const { teamName } = props
    const navigation =
      useNavigation<NavigationProp<ParamListBase, string, undefined, never, HeaderOptions>>()
    useLayoutEffect(() => {
      navigation.setOptions({
        headerShown: teamName !== null,
        ...(teamName && { title: teamName }),
      })
    }, [navigation, teamName])
    return <Screen {...props} />
  }
  return ScreenOfTeam
}
