import { Children, type ComponentProps } from 'react'
import { Text as PlainText, StyleSheet } from 'react-native'
import { allowFontScaling } from '@/config/environment/constants'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { Text } from '../text/Text'
import { type Piece, splitAtLinks } from './links'

const Link = ({ text, link }: Required<Piece>) => (
  <PlainText
    allowFontScaling={allowFontScaling}
    onPress={() =>
      NavigationService.navigate(SCREENS.WEB_VIEW.KEY, { TITLE: link.title ?? '', URI: link.href })
    }
    role="link"
    style={styles.link}
    testID="hyperText"
  >
    {text}
  </PlainText>
)

const renderChildText = (childText: string) =>
  splitAtLinks(childText).map(({ text, link }, place) =>
    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have no ids
    link ? <Link key={place} link={link} text={text} /> : text,
  )

/** A text with HTML links. `WebViewScreen` opens them in the app or in the browser. */
export const HyperText = ({ children, ...text }: ComponentProps<typeof Text>) => (
  <Text sentences {...text}>
    {Children.toArray(children).map((child) =>
      typeof child === 'string' ? renderChildText(child) : child,
    )}
  </Text>
)

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } })
