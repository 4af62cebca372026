import { StyleSheet } from 'react-native'
import { FONTS } from './fonts'

/** The text styles that recur, by what they are for; colour and spacing are each text's own. */
export const LETTERING = StyleSheet.create({
  /** Of a whole view, such as an error's. */
  title: { fontFamily: FONTS.TITILLIUM_WEB_BOLD, fontSize: 24, lineHeight: 32 },
  /** Of a card or a dialog. */
  heading: { fontFamily: FONTS.TITILLIUM_WEB_BOLD, fontSize: 20, lineHeight: 28 },
  /** Of a section. */
  subheading: { fontFamily: FONTS.TITILLIUM_WEB_BOLD, fontSize: 16, lineHeight: 24 },
  /** What to read first. */
  lead: { fontFamily: FONTS.TITILLIUM_WEB_REGULAR, fontSize: 16, lineHeight: 24 },
  strongLead: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize: 16, lineHeight: 24 },
  /** Sentences, and names beside them. */
  text: { fontFamily: FONTS.TITILLIUM_WEB_REGULAR, fontSize: 14, lineHeight: 20 },
  strongText: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
  /** Of a row or a control. */
  label: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize: 14, lineHeight: 24 },
  /** What is said of something above it: managers, dates, help. */
  caption: { fontFamily: FONTS.TITILLIUM_WEB_REGULAR, fontSize: 12, lineHeight: 16 },
  strongCaption: { fontFamily: FONTS.TITILLIUM_WEB_SEMI_BOLD, fontSize: 12, lineHeight: 16 },
  finePrint: { fontFamily: FONTS.TITILLIUM_WEB_REGULAR, fontSize: 10, lineHeight: 16 },
})
