import { Component, type PropsWithChildren, useSyncExternalStore } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { useIsTyping } from '@/platform/system/typing'
import { DockableLayer } from '@/platform/views/dockableLayer'
import { heroes, type ShownHero } from './heroes'

interface Docked extends PropsWithChildren {
  readonly isDocked: boolean
}

/**
 * Hides a docked film while the user is typing, since it could cover the text field. It keeps
 * playing.
 */
const OutOfTheWay = ({ children, isDocked }: Docked) => {
  const isHidden = useIsTyping() && isDocked
  return (
    <View
      pointerEvents={isHidden ? 'none' : 'box-none'}
      style={[StyleSheet.absoluteFill, isHidden && styles.hidden]}
    >
      {children}
    </View>
  )
}

/** If a player can't be drawn or loaded, its screen shows the error; a docked player closes. */
class HeroWindow extends Component<ShownHero> {
  static getDerivedStateFromError = () => ({ hasFailed: true })

  override state = { hasFailed: false }

  override componentDidCatch(error: Error) {
    this.props.onFailed(error)
  }

  override render() {
    const { children, dockable, label, size } = this.props
    const isDocked = size === 'docked'
    const content = this.state.hasFailed ? null : children
    return (
      // A `Modal` would cover the video in Android's picture-in-picture.
      <DockableLayer
        isDocked={isDocked}
        label={label}
        onBack={heroes.goBack}
        onEscape={heroes.escape}
      >
        <OutOfTheWay isDocked={isDocked}>
          {dockable ? content : <View style={styles.ground}>{content}</View>}
        </OutOfTheWay>
      </DockableLayer>
    )
  }
}

/** Shows the current hero over everything but dialogs. */
export const HeroHost = () => {
  const hero = useSyncExternalStore(heroes.subscribe, heroes.getShown)
  if (!hero) return null
  return (
    <>
      {hero.size === 'docked' ? null : <StatusBar barStyle="light-content" />}
      <HeroWindow {...hero} key={hero.opening} />
    </>
  )
}

const isAppCovered = () => {
  const hero = heroes.getShown()
  return hero !== null && hero.size !== 'docked'
}

/**
 * Contains the app below the hero. Android's screen reader would otherwise also read the covered
 * app.
 */
export const UnderHero = ({ children }: PropsWithChildren) => {
  const isCovered = useSyncExternalStore(heroes.subscribe, isAppCovered)
  return (
    <View importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'} style={styles.app}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  app: { flex: 1 },
  ground: { backgroundColor: COLORS.BLACK, flex: 1 },
  hidden: { opacity: 0 },
})
