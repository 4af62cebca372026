import type { ReactNode } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

/** How the screen around a player has its drawer look. */
export interface DrawerProps {
  /** Says what is in it, while it is closed. */
  readonly actionPromptText?: string | undefined
  readonly contentHeight: number
  /** In the content: where the remote control of a television goes first. */
  readonly firstItemFocusId?: string | undefined
  readonly openDrawerTitle?: string | undefined
  /** How much of the closed drawer looks out at the foot of the picture. */
  readonly peekHeight?: number | undefined
  /** Laid over the usual ones. */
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

/** A drawer under the controls, and what the screen fills it with. */
export interface DrawerControl {
  readonly content: ReactNode
  readonly drawerProps: DrawerProps
}

const PEEK_HEIGHT = 50

export const peekHeightOf = ({ drawerProps }: DrawerControl): number =>
  drawerProps.peekHeight || PEEK_HEIGHT
