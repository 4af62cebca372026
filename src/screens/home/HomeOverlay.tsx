/*
 * Stacks what lies over home's list: a badge for the environment, a player while films are set,
 * and the analytics session. The films and their dismissal belong to the parent, so no playing
 * state is held here. The badge reads the store itself and lets touches through to the list.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Label } from '@/components/label/Label'
import type { RootState } from '@/store/types'
import { FilmPlayer } from '@/video/FilmPlayer'
import type { Films } from '@/video/films'
import { AnalyticsSession } from './AnalyticsSession'

/** Shows the environment's name, so that a test environment isn't mistaken for the real one. */
const EnvironmentLabel = () => {
  // Anything but exactly 'production' is shown as it is, so a further environment needs no change
  // here.
  const environment = useSelector(({ debugState }: RootState) => debugState.environment)
  if (environment === 'production') return null
  return (
    <View pointerEvents="none" style={styles.environment}>
      <Label danger>{environment}</Label>
    </View>
  )
}

/**
 * HomeVideo's props leave out these keys, so passing one is a type error.
 */
const HOME = {
  adConfig: { iuSection: 'video/home', section: 'home', title: 'landing' },
  analytics: { pageDetail: 'landing', siteSection: 'home', siteSubsection: 'home' },
}

/** Plays the films among the news. */
const HomeVideo = (films: Omit<ComponentProps<typeof FilmPlayer>, keyof typeof HOME>) => (
  <FilmPlayer {...HOME} {...films} />
)

interface Props {
  /** The films that are playing. */
  readonly films: Films | null
  /**
   * Has to set films to null, since the player stays for as long as there are films.
   */
  readonly onDismissFilms: () => void
  readonly griffonSessionId: string | undefined
}

/** Elements over home's list. */
export const HomeOverlay = ({ films, griffonSessionId, onDismissFilms }: Props) => (
  <>
    <EnvironmentLabel />
    {films ? <HomeVideo {...films} onDismiss={onDismissFilms} /> : null}
    <AnalyticsSession griffonSessionId={griffonSessionId} />
  </>
)

const styles = StyleSheet.create({
  environment: { alignItems: 'center', left: 0, position: 'absolute', right: 0, top: 8 },
})
