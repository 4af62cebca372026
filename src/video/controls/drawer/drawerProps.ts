import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

/** The drawer's texts, sizes and styles, set by the screen around the player. */
export interface DrawerProps {
  /** Title of the closed drawer. */
  readonly actionPromptText?: string | undefined
  readonly contentHeight: number
  /** Id of the item in the content that a remote control focuses first. */
  readonly firstItemFocusId?: string | undefined
  readonly openDrawerTitle?: string | undefined
  /** Visible height of the closed drawer. */
  readonly peekHeight?: number | undefined
  /** Override the default styles. */
  readonly styles?: Readonly<
    Partial<Record<'actionPromptText' | 'contentTitle', StyleProp<TextStyle>>>
  > &
    Readonly<
      Partial<
        Record<
          | 'actionPromptWrapper'
          | 'animatedContainer'
          | 'content'
          | 'contentWrapper'
          | 'innerContainer',
          StyleProp<ViewStyle>
        >
      >
    >
}

export interface DrawerControl {
  readonly content: ReactNode
  readonly drawerProps: DrawerProps
}

const PEEK_HEIGHT = 50

export const peekHeightOf = ({ drawerProps }: DrawerControl): number =>
  drawerProps.peekHeight || PEEK_HEIGHT
