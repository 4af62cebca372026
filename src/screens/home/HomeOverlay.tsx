import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Label } from '@/components/label/Label'
import type { RootState } from '@/store/types'
import { FilmPlayer } from '@/video/FilmPlayer'
import type { Films } from '@/video/films'
import { HomeServices } from './HomeServices'

/** Nobody should take a test for the real game. */
const EnvironmentLabel = () => {
  const environment = useSelector(({ debugState }: RootState) => debugState.environment)
  if (environment === 'production') return null
  return (
    <View pointerEvents="none" style={styles.environment}>
      <Label danger>{environment}</Label>
    </View>
  )
}

const HOME = {
  adConfig: { iuSection: 'video/home', section: 'home', title: 'landing' },
  analytics: { pageDetail: 'landing', siteSection: 'home', siteSubsection: 'home' },
}

/** The films among the stories, one after the other. */
const HomeVideo = (films: Omit<ComponentProps<typeof FilmPlayer>, keyof typeof HOME>) => (
  <FilmPlayer {...HOME} {...films} />
)

interface Props {
  /** What the user watches. */
  readonly films: Films | null
  readonly onDismissFilms: () => void
  readonly griffonSessionId: string | undefined
}

/** What lies over home's list, or works beside it unseen. */
export const HomeOverlay = ({ films, griffonSessionId, onDismissFilms }: Props) => (
  <>
    <EnvironmentLabel />
    {films ? <HomeVideo {...films} onDismiss={onDismissFilms} /> : null}
    <HomeServices griffonSessionId={griffonSessionId} />
  </>
)

const styles = StyleSheet.create({
  environment: { alignItems: 'center', left: 0, position: 'absolute', right: 0, top: 8 },
})
