/*
 * Draws a failure panel whose sizes follow its own measured width. `onLayout` stores the width,
 * which then sets the fonts and the buttons' padding and text size. A string message is drawn
 * alone, even if there is an error code; an object goes to `Explanation`, which adds the code, a
 * headline and a body. Televisions get the help address as text and no buttons.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import { leagueSite, setting } from '@/config/environment/hosts'
import { isTelevision } from '@/platform/system/device'
import { Button } from '../../button/Button'
import type { EngineError } from '../../engines/engine'
import { DEFAULT_ERROR_BUTTON_TEXT, DEFAULT_ERROR_UNIVERSAL, ERROR_MESSAGES } from '../../errors'
import { openOutside } from '../info/openOutside'
import { errorButtonsByWidth } from './errorButtons'
import { fitMessage, getFontsByWidth } from './fontsByWidth'

const moreDetailsLink = setting('MORE_DETAILS_LINK', `${leagueSite}/help`)
/** Televisions show this address as text, to be typed on another device. */
const moreDetailsCTVLink = setting('MORE_DETAILS_CTV_LINK', `${leagueSite}/help`)

interface Explained extends Pick<EngineError, 'body' | 'errorCode' | 'headline'> {
  readonly isForTelevision: boolean
  readonly width: number
}

const Explanation = ({ errorCode, isForTelevision, width, ...texts }: Explained) => {
  const { generic } = ERROR_MESSAGES
  // Defaults replace only `undefined`. An engine that passes `body: null` gets its own headline
  // with an empty body, not the generic sentence.
  const { body = generic?.body, headline = generic?.headline } = texts
  const fonts = getFontsByWidth(width, isForTelevision)
  // An empty or missing code leaves out its line, while the headline and body are drawn in any
  // case.
  return (
    <>
      {errorCode ? (
        <Text style={[styles.errorCode, fonts.errorCode]} testID="error code">
          {`ERROR CODE: ${errorCode}`}
        </Text>
      ) : null}
      <Text style={[styles.headline, fonts.headline]}>{headline}</Text>
      <Text style={[styles.body, fonts.body]} testID="error message">
        {body}
      </Text>
      {isForTelevision ? (
        <View testID="support message">
          <Text style={[styles.support, fonts.body]}>For more details please visit:</Text>
          <Text style={[styles.support, fonts.body]}>{moreDetailsCTVLink}</Text>
        </View>
      ) : null}
    </>
  )
}

/**
 * `hideRetryButton` removes the main button even if there is an `onPress`; without `onPress` that
 * button is missing anyway, since it would do nothing.
 */
interface Props extends Pick<EngineError, 'buttonText' | 'errorCode' | 'hideRetryButton'> {
  readonly isForTelevision?: boolean | undefined
  /** A plain message, or the texts for an engine's error code. */
  readonly message?: string | Pick<EngineError, 'body' | 'headline'> | undefined
  readonly onPress?: (() => void) | undefined
}

/** Shown in place of a player that has failed: the reason, and what the user can do. */
const ErrorView = (props: Props) => {
  const { buttonText, errorCode, hideRetryButton, isForTelevision = isTelevision } = props
  const { message = DEFAULT_ERROR_UNIVERSAL } = props
  // The width is 0 until the first layout. Until then the buttons have their smallest size, and a
  // plain message outside televisions has the font size 0, so its text gets its real size only
  // once the panel is measured.
  const [width, setWidth] = useState(0)
  const { padding, textSize } = errorButtonsByWidth(width)
  // Shared by both buttons, which differ in color, text and action. The padding comes from the
  // width: at 800 it is 12, with the text size `medium+`. `as const` keeps `size` a literal type
  // instead of a plain string.
  const look = {
    hasTextPadding: false,
    size: 'auto',
    styles: { ...styles.button, padding },
    textColor: THEME_COLORS.WHITE,
    textSize,
  } as const
  // The panel is measured, not the texts: it fills the width available, so changing font sizes
  // don't change the width they are computed from.
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.panel}>
      <View
        accessibilityLiveRegion="assertive"
        // Otherwise, Android removes the view and reads nothing out.
        collapsable={false}
        role="alert"
      >
        {typeof message === 'string' ? (
          <Text
            style={[styles.message, fitMessage(message, width, isForTelevision)]}
            testID="error message"
          >
            {message}
          </Text>
        ) : (
          <Explanation {...message} {...{ errorCode, isForTelevision, width }} />
        )}
      </View>
      {isForTelevision ? null : (
        <View style={styles.buttons}>
          {props.onPress && !hideRetryButton ? (
            <Button
              {...look}
              backgroundColor={THEME_COLORS.BLUE_QOR_DIGITAL}
              onPress={props.onPress}
              text={buttonText || DEFAULT_ERROR_BUTTON_TEXT}
            />
          ) : null}
          <Button
            {...look}
            backgroundColor={THEME_COLORS.MINE_SHAFT}
            onPress={() => openOutside(moreDetailsLink)}
            text="More Details"
          />
        </View>
      )}
    </View>
  )
}

/**
 * The name `Error` is given only on export, so within this module it still means the built-in
 * class.
 */
export { ErrorView as Error }

const styles = StyleSheet.create({
  body: {
    color: THEME_COLORS.GREY_LIGHT,
    fontFamily: THEME_FONTS.QUENTASANS_LIGHT,
    marginBottom: 8,
    textAlign: 'center',
  },
  button: { borderRadius: 4, marginHorizontal: 4 },
  buttons: { flexDirection: 'row', justifyContent: 'center' },
  errorCode: {
    color: THEME_COLORS.GREY_DIVIDER,
    fontFamily: THEME_FONTS.QUENTASANS_MEDIUM,
    marginBottom: 4,
    textAlign: 'center',
  },
  headline: {
    color: THEME_COLORS.GREY_LIGHT,
    fontFamily: THEME_FONTS.QUENTASANS_BOLD,
    textAlign: 'center',
  },
  message: {
    color: THEME_COLORS.WHITE,
    fontFamily: THEME_FONTS.QUENTASANS_MEDIUM,
    marginBottom: 16,
    textAlign: 'center',
  },
  panel: {
    alignItems: 'center',
    backgroundColor: THEME_COLORS.BLACK,
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 25,
    paddingVertical: 10,
    width: '100%',
  },
  support: {
    color: THEME_COLORS.GREY_LIGHT,
    fontFamily: THEME_FONTS.QUENTASANS_REGULAR,
    textAlign: 'center',
  },
})
