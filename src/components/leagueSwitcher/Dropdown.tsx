/*
 * Shows the label of the selected option as a button, and the options in a layer while the list is
 * open. The parent owns the selected value, and only the open state is kept here. The options
 * arrive as elements without a handler. They are cloned with one that passes the choice to the
 * parent and then closes the list.
 */
import { Children, cloneElement, type ReactElement, useContext, useState } from 'react'
import { View } from 'react-native'
import { HEADER_ICON_SIZE } from '@/components/header/navigationStyles'
import { Button } from '../button/Button'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { LayoutContext } from '../layout/LayoutProvider'
import { dropdownStyles as styles } from '../navBar/headerStyles'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { OpenList } from './OpenList'
import { Option, type OptionProps } from './Option'

interface Props {
  /**
   * Has to be an array, because `find` and `length` are used on it. The options must be its direct
   * elements: `value` and `label` are read from their props, which a wrapper would hide.
   */
  readonly children: readonly ReactElement<OptionProps>[]
  readonly dark?: boolean
  /** Keeps the header's label on one line, or on two in a narrow header. */
  readonly nowrap?: boolean
  readonly premium?: boolean
  readonly selectedValue: string
  readonly onValueChange: (value: string) => void
}

/** A title in a header that opens a list over the screen. */
export const Dropdown = ({
  children,
  dark = false,
  nowrap,
  onValueChange,
  premium = false,
  selectedValue,
}: Props) => {
  const [visible, setVisible] = useState(false)
  const { narrowWidth } = useContext(LayoutContext).formFactor
  // Also closes the list, as `onClose`. It flips the value of the current render, so two calls
  // before the next render set the same state and don't cancel each other.
  const onToggle = () => setVisible(!visible)
  // Options can be pressed only while the list is open, so the toggle closes it here. Choosing the
  // selected option again still calls `onValueChange`.
  const choose = (value: string) => {
    onValueChange(value)
    onToggle()
  }

  // A `selectedValue` that matches no option isn't an error: the title uses the fallback.
  const label = children.find(({ props }) => props.value === selectedValue)?.props.label ?? ''
  // Used for the title and the chevron, and for the close icon of the open list.
  const color = dark || premium ? COLORS.WHITE : COLORS.MIDNIGHT
  return (
    <>
      <Button
        accessibilityHint="Open dropdown to view your team in another league"
        accessibilityLabel={label}
        nav
        onPress={onToggle}
        testID="navBarDropDown"
        text={premium && !narrowWidth}
      >
        <View style={[styles.container, !premium && styles.inset, narrowWidth && styles.narrow]}>
          {visible ? null : (
            <View style={styles.labelTextContainer}>
              <Text
                {...(nowrap && { numberOfLines: narrowWidth ? 2 : 1 })}
                style={[styles.labelText, narrowWidth && styles.narrowText, { color }]}
              >
                {label}
              </Text>
            </View>
          )}
          <Icon
            color={color}
            name={visible ? ICON_TYPES.CHEVRON_UP : ICON_TYPES.CHEVRON_DOWN}
            size={HEADER_ICON_SIZE}
          />
        </View>
      </Button>
      {visible && children.length > 0 ? (
        <OpenList color={color} dark={dark} onClose={onToggle} premium={premium}>
          {Children.map(children, (option) =>
            cloneElement(option, {
              onValueChange: choose,
              selected: option.props.value === selectedValue,
            }),
          )}
        </OpenList>
      ) : null}
    </>
  )
}

// Lets a caller write `Dropdown.Option` with a single import.
Dropdown.Option = Option
