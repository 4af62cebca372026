/*
 * Builds a notice card from a header row, the caller's sections and an empty footer. Props that
 * aren't taken out by name collect in `outcome`, which the header checks against a table of flags
 * to decide on its icons. A falsy `timestamp` leaves out the time and its text element.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import { CardItem } from '../card/CardItem'
import { Icon } from '../icons/Icon'
import { ICON_TYPES } from '../icons/iconTypes'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { BaseFeedCard } from './BaseFeedCard'
import { callToActionCardStyles as styles } from './feedCardStyles'

interface Props {
  readonly headerText?: string | undefined
  /** A text or an `Age`. */
  readonly timestamp?: ReactNode
  /**
   * Nothing makes the two flags exclude each other: if both are set, the failure icon comes first,
   * in the order of `OUTCOMES`.
   */
  readonly failed?: boolean | undefined
  readonly successful?: boolean | undefined
}

/**
 * `as const` keeps each `flag` a literal type, which lets `outcome[flag]` type-check. The other
 * fields are spread on the `Icon`.
 */
const OUTCOMES = [
  { flag: 'failed', color: COLORS.TRINIDAD, name: ICON_TYPES.FAILURE, testID: 'failedIcon' },
  {
    flag: 'successful',
    color: COLORS.JADE,
    name: ICON_TYPES.CHECK_SIMPLE,
    testID: 'successfulIcon',
  },
] as const

/** A notice, such as a waiver claim or its result. Its children are the card's sections. */
export const CallToActionCard = ({
  children,
  headerText,
  timestamp,
  ...outcome
}: PropsWithChildren<Props>) => (
  <BaseFeedCard testID="callToActionCard">
    <CardItem flexDirection="row" header>
      {OUTCOMES.map(({ flag, ...glyph }) =>
        outcome[flag] ? <Icon {...glyph} key={flag} size={24} style={styles.headerIcon} /> : null,
      )}
      <Text style={styles.headerText}>{headerText}</Text>
      {timestamp ? (
        <Text style={styles.time} testID="timeStamp">
          {timestamp}
        </Text>
      ) : null}
    </CardItem>
    {children}
    <CardItem footer />
  </BaseFeedCard>
)
