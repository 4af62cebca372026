/*
 * Stacks a card's series title, headline and copy above its children. Colours and fonts come from
 * the table of the current theme, while the layout and size of the card decide padding, alignment
 * and the smaller headline. An empty text is left out, and rows leave out the copy too.
 */
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'
import { Text } from '@/components/text/Text'
import { useCurrentTheme } from '../theme/themes'
import { type CardShape, type CardSize, isRow, layoutOf } from './cardLayouts'
import { cardStyles } from './cardStyles'

export interface CardWordsProps extends CardShape {
  readonly copy?: string | null | undefined
  readonly copyNumberOfLines?: number | undefined
  readonly flexContent?: number | undefined
  readonly hasContentPadding?: boolean | undefined
  readonly headlineTitle?: string | null | undefined
  readonly headlineTitleFont?: string | undefined
  readonly headlineTitleNumberOfLines?: number | undefined
  readonly headlineTitleSize?: number | undefined
  readonly inverted?: boolean | undefined
  readonly selected?: boolean | undefined
  readonly seriesTitle?: string | null | undefined
  readonly seriesTitleNumberOfLines?: number | undefined
  readonly size?: CardSize | undefined
}

/** A card's text, and its children. */
export const CardWords = (props: PropsWithChildren<CardWordsProps>) => {
  const { children, copy, headlineTitle, hasContentPadding = true, seriesTitle } = props
  const { headlineTitleFont, headlineTitleSize, inverted, playlist, selected } = props
  const themed = cardStyles[useCurrentTheme()]
  // An element among the children counts even if it renders nothing itself, so the padded block
  // then stays.
  if (!copy && !headlineTitle && !seriesTitle && !children) return null
  const layout = layoutOf(props)
  const isMini = props.size === 'mini'
  // Tests the direction and not the layout: a banner with `flexDirection` "row" has the layout
  // "banner", yet its text still gets `flex: 1`.
  const isBeside = props.flexDirection !== undefined && props.flexDirection !== 'column'
  const isOnDark = playlist || selected
  // A playlist or a selected card ignores `inverted`, because its text has to be readable on a
  // dark ground. Otherwise this may be false or undefined, which a style array skips.
  const ink = isOnDark ? themed.textOnDark : inverted && themed.textInverted
  // In a playlist's row, `paddingVertical` takes precedence over this value, so 8 points remain
  // above and below even if `hasContentPadding` is false.
  const padding = isMini ? 8 : 16
  // Later styles win, so the order within the headline's array matters: the mini variant adjusts
  // the small headline, `ink` replaces the colour, and the size and font from the props come last.
  return (
    <View
      style={{
        // In a column, the text is as high as it needs to be.
        flex: props.flexContent ?? (isBeside ? 1 : undefined),
        justifyContent: isRow(layout) ? 'center' : undefined,
        padding: hasContentPadding ? padding : 0,
        // With this padding, three lines fit into a playlist's row.
        ...(layout === 'playlistRow' && { paddingVertical: 8 }),
      }}
    >
      {seriesTitle ? (
        <Text
          numberOfLines={props.seriesTitleNumberOfLines ?? 1}
          style={[
            themed.series,
            isOnDark ? themed.seriesOnDark : inverted && themed.seriesInverted,
          ]}
        >
          {seriesTitle.toUpperCase()}
        </Text>
      ) : null}
      {headlineTitle ? (
        <Text
          numberOfLines={props.headlineTitleNumberOfLines ?? 2}
          style={[
            isMini || isRow(layout) ? themed.smallHeadline : themed.headline,
            isMini && themed.miniHeadline,
            ink,
            headlineTitleSize ? { fontSize: headlineTitleSize } : null,
            headlineTitleFont ? { fontFamily: headlineTitleFont } : null,
          ]}
        >
          {headlineTitle}
        </Text>
      ) : null}
      {copy && !isRow(layout) ? (
        <Text numberOfLines={props.copyNumberOfLines ?? 5} style={[themed.copy, ink]}>
          {copy}
        </Text>
      ) : null}
      {children}
    </View>
  )
}
