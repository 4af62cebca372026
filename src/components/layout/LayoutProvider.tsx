/*
 * Keeps the window's size in a context, together with width classes derived from it. A `View`
 * around the children reports layout changes, and each report reads the window anew and hands the
 * result to the consumers. If no usable size is read, the last known one stays.
 */
import { createContext, type PropsWithChildren, useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isTablet, windowSizeInLayout } from '@/platform/system/device'

interface Size {
  readonly width: number
  readonly height: number
}

interface FormFactor {
  readonly compactWidth: boolean
  /** Narrower than most phones, as on a phone that shows everything larger. */
  readonly narrowWidth: boolean
  readonly wideWidth: boolean
}

export interface Layout {
  readonly formFactor: FormFactor
  /** Depends on the device, not on the window's width. */
  readonly isTablet: boolean
  readonly window: Size
}

/**
 * The limits themselves are included: 351 is narrow and compact, 599 is compact and 1024 is wide.
 * At 600 or 1023 no flag is set.
 */
const WIDEST_NARROW = 351
const WIDEST_COMPACT = 599
const NARROWEST_WIDE = 1024
const UNKNOWN_WINDOW: Size = { width: 750, height: 1334 }

export const formFactorOf = ({ width }: Size): FormFactor => ({
  compactWidth: width <= WIDEST_COMPACT,
  narrowWidth: width <= WIDEST_NARROW,
  wideWidth: width >= NARROWEST_WIDE,
})

export const readLayout = (known: Size = UNKNOWN_WINDOW): Layout => {
  const { width, height } = windowSizeInLayout()
  // A size with a side of 0 is ignored, since a width of 0 would count as narrow.
  const window = width && height ? { width, height } : known
  return { formFactor: formFactorOf(window), isTablet: isTablet(), window }
}

/**
 * This default is read once, when the module loads. It reaches consumers outside of a provider and
 * isn't updated.
 */
export const LayoutContext = createContext(readLayout())

const beforeFirstLayout: Layout = {
  formFactor: formFactorOf(UNKNOWN_WINDOW),
  isTablet: false,
  window: UNKNOWN_WINDOW,
}

/** Provides the window's size, and updates it after rotations and resizes. */
export const LayoutProvider = ({ children }: PropsWithChildren) => {
  const [layout, setLayout] = useState(beforeFirstLayout)
  const onLayout = useCallback(() => setLayout(({ window }) => readLayout(window)), [])
  return (
    <LayoutContext.Provider value={layout}>
      <View onLayout={onLayout} style={styles.container}>
        {children}
      </View>
    </LayoutContext.Provider>
  )
}

/**
 * The view must fill its parent, so that a new window size changes its layout and triggers
 * `onLayout`.
 */
const styles = StyleSheet.create({ container: { flex: 1 } })
