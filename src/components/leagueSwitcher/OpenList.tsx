/*
 * Opens a layer with a copy of the header bar at its top and the options below it. The close
 * button, the layer itself and a press beside the options all end in the same `onClose`. Nothing
 * is remembered here: the parent removes the component to close the list.
 */
import { type ReactNode, useContext } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HEADER_HEIGHT, HEADER_ICON_SIZE } from '@/components/header/navigationStyles'
import { Layer } from '@/platform/views/layer'
import { Button } from '../button/Button'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { LayoutContext } from '../layout/LayoutProvider'
import { navBarLeftStyles } from '../navBar/headerStyles'
import { NavBar } from '../navBar/NavBar'
import { OptionList } from './OptionList'

interface Props {
  readonly children: ReactNode
  /**
   * For the close icon, which takes the place of the header's own icons and should match the
   * title's colour.
   */
  readonly color: string
  readonly dark: boolean
  readonly premium: boolean
  readonly onClose: () => void
}

/** The open list of the user's teams, below a bar that covers the header. */
export const OpenList = ({ children, color, dark, onClose, premium }: Props) => {
  // The window's size is handed to the list as numbers. The view around the list has only
  // absolutely positioned content, which gives it no height to measure by.
  const { isTablet, window } = useContext(LayoutContext)
  // Added to the bar's height and again as padding inside it. With an inset of 24, the bar is 24
  // higher and its button starts 24 lower, clear of the status bar.
  const { top } = useSafeAreaInsets()
  return (
    <Layer
      accessibilityLabel="Your teams"
      animationType="none"
      onClose={onClose}
      testID="dropdownModal"
      transparent
    >
      <View style={{ height: HEADER_HEIGHT + top }}>
        <NavBar dark={dark} premium={premium}>
          <View style={{ paddingTop: top }}>
            <View style={navBarLeftStyles.container}>
              <Button accessibilityLabel="Close" nav onPress={onClose}>
                <Icon color={color} name={ICON_TYPES.VUZAZAD_CLOSE} size={HEADER_ICON_SIZE} />
              </Button>
            </View>
          </View>
        </NavBar>
      </View>
      <View>
        <OptionList
          dark={dark}
          isTablet={isTablet}
          onPress={onClose}
          windowHeight={window.height}
          windowWidth={window.width}
        >
          {children}
        </OptionList>
      </View>
    </Layer>
  )
}
