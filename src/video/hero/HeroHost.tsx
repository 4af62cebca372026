import { Component, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/components/theme/colors'
import { Layer } from '@/platform/views/layer'
import { windowLayer } from '@/platform/views/touches'
import { heroes, type ShownHero } from './heroes'

/** A player that can't be drawn, or whose code can't be had, is its screen's to tell. */
class HeroWindow extends Component<ShownHero> {
  static getDerivedStateFromError = () => ({ hasFailed: true })

  override state = { hasFailed: false }

  override componentDidCatch(error: Error) {
    this.props.onFailed(error)
  }

  override render() {
    const { children, label } = this.props
    return (
      <Layer accessibilityLabel={label} onClose={heroes.goBack}>
        <View {...windowLayer} style={styles.window}>
          {this.state.hasFailed ? null : children}
        </View>
      </Layer>
    )
  }
}

/** The place of the hero, over everything but dialogs. */
export const HeroHost = () => {
  const hero = useSyncExternalStore(heroes.subscribe, heroes.getShown)
  return hero && <HeroWindow {...hero} key={hero.owner} />
}

const styles = StyleSheet.create({
  window: { backgroundColor: COLORS.BLACK, flex: 1, outlineStyle: 'solid', outlineWidth: 0 },
})
