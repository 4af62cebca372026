import { StyleSheet } from 'react-native'
import { FONTS } from './fonts'

/** The app's text styles. They leave out colour and letter spacing. */
export const LETTERING = StyleSheet.create({
  /** For whole views, such as the error view. */
  title: { fontFamily: FONTS.TITILLIUM_WEB_BOLD, fontSize: 24, lineHeight: 32 },
  /** For cards and dialogs. */
  heading: { fontFamily: FONTS.TITILLIUM_WEB_BOLD, fontSize: 20, lineHeight: 28 },
  /** For sections. */
  subheading: { fontFamily: FONTS.TITILLIUM_WEB_BOLD, fontSize: 16, lineHeight: 24 },
  /** For the most important text. */
  lead: { fontFamily: FONTS.TITILLIUM_WEB_REGULAR, fontSize: 16, lineHeight: 24 },
  strongLead: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize: 16, lineHeight: 24 },
  /** For sentences, and names beside them. */
  text: { fontFamily: FONTS.TITILLIUM_WEB_REGULAR, fontSize: 14, lineHeight: 20 },
  strongText: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
  /** For rows and controls. */
  label: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize: 14, lineHeight: 24 },
  /** For details such as managers, dates and help texts. */
  caption: { fontFamily: FONTS.TITILLIUM_WEB_REGULAR, fontSize: 12, lineHeight: 16 },
  strongCaption: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize: 12, lineHeight: 16 },
  finePrint: { fontFamily: FONTS.TITILLIUM_WEB_REGULAR, fontSize: 10, lineHeight: 16 },
})
