/*
 * Draws one button of the team's tools, with the icon and label of the tool whose flag is set. A
 * count appears both as a badge and in the accessible name, and a dot can be added on its own. The
 * compact form changes three things together: the button's styles, the place of the badge and
 * whether there is an icon. Both sets of styles come from ofHeight, which derives the pressed look
 * from the height.
 */
import { StyleSheet, View } from 'react-native'
import { dotBadgeStyles } from '@/components/badge/dotBadgeStyles'
import { notificationBadgeStyles } from '@/components/badge/notificationBadgeStyles'
import { StyledButton } from '@/components/button/StyledButton'
import { buttonStyles as buttonSet, vary } from '@/components/button/styles/buttonStyles'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { rgba } from '@/components/theme/rgba'
import { i18nService } from '@/i18n/i18nService'
import { fitted } from '@/platform/views/fitted'

/** If several flags are set, the first row counts. */
const TOOLS = [
  { flag: 'addPlayers', icon: ICON_TYPES.VUZAZAD_PLAYER_MULTI, label: 'navigation.addPlayers' },
  { flag: 'waivers', icon: ICON_TYPES.TIME, label: 'navigation.waivers' },
  { flag: 'trades', icon: ICON_TYPES.SWAP, label: 'navigation.trades' },
] as const

/**
 * Derived from TOOLS, so a new row there adds its flag as an optional prop. This relies on the "as
 * const" above: without it, the flags would widen to string and any name would pass.
 */
type ToolFlags = { readonly [Flag in (typeof TOOLS)[number]['flag']]?: boolean | undefined }

/**
 * Flags are separate props, so a caller writes just "trades". Those that the component doesn't
 * pick out by name end up in its flags object.
 */
interface Props extends ToolFlags {
  /** Number of open trades or claims. */
  readonly badgeText?: string | null | undefined
  /** Hides the icon, for narrow windows. */
  readonly compact?: boolean | undefined
  /** Marks something new. */
  readonly dot?: boolean | undefined
  readonly onPress: () => void
  readonly testID?: string | undefined
}

/** A button that opens the players, waivers or trades. */
export const GmToolButton = ({ badgeText, compact, dot, onPress, testID, ...flags }: Props) => {
  // The order of TOOLS decides, not that of the props: with both trades and waivers set, the
  // button is for waivers.
  const tool = TOOLS.find(({ flag }) => flags[flag])
  // Without a flag there is nothing to name or open, so even a badge isn't shown.
  if (!tool) return null
  // Also the key of the text below, so a different label mounts a new text instead of updating the
  // fitted one.
  const label = i18nService.t(tool.label)
  // A count of '0' is shown, because it is text and therefore truthy. With null, both the badge
  // and its part of the name are left out.
  return (
    <StyledButton
      accessibilityLabel={
        badgeText
          ? `${label}, ${i18nService.t('rosterScreen.waiting', { count: badgeText })}`
          : label
      }
      onPress={onPress}
      style={compact ? compactButtonStyles : buttonStyles}
      testID={testID}
    >
      {dot ? <View style={[dotBadgeStyles.container, styles.dot]} testID="toolDot" /> : null}
      {badgeText ? (
        <View style={compact ? styles.cornerBadge : styles.badge}>
          <NotificationBadge>{badgeText}</NotificationBadge>
        </View>
      ) : null}
      {compact ? null : (
        <View style={styles.icon}>
          <Icon color={COLORS.WHITE} name={tool.icon} size={32} />
        </View>
      )}
      <Text {...fitted} key={label} numberOfLines={1} style={styles.label} testID="buttonLabelText">
        {label}
      </Text>
    </StyledButton>
  )
}

/**
 * Can stand below its use because it is only read when a button renders, after the whole module
 * has run.
 */
const NotificationBadge = ({ children }: { readonly children: string }) => (
  <View accessibilityLabel="Notification Badge" style={notificationBadgeStyles.container}>
    <Text accessibilityRole="text" style={notificationBadgeStyles.text}>
      {children}
    </Text>
  </View>
)

/**
 * Holds the icon of 32 and its margin of 4, which leaves 28 for the label.
 */
const HEIGHT = 64
const COMPACT_HEIGHT = 32
/** How much smaller the pressed button is on each side. */
const SINK = 2

/**
 * The container keeps its height while the pressed button shrinks inside it, so nothing around it
 * moves. At 64, the pressed button is 64 - 2 * 2 = 60 high, and at 32 it is 28. Centring splits
 * the difference evenly between top and bottom.
 */
const ofHeight = (height: number) => ({
  // Longer names get more space.
  defaultContainer: { flexGrow: 1, flexShrink: 1, height, justifyContent: 'center' } as const,
  defaultButton: {
    alignItems: 'center',
    backgroundColor: rgba(COLORS.WHITE, 0.08),
    borderRadius: 8,
    height,
    justifyContent: 'center',
    paddingHorizontal: 8,
  } as const,
  pressedButton: {
    backgroundColor: rgba(COLORS.WHITE, 0.35),
    height: height - 2 * SINK,
    marginHorizontal: SINK,
  },
})

/**
 * Runs while the module loads, so the heights, SINK and ofHeight have to be defined above it.
 */
export const buttonStyles = buttonSet(ofHeight(HEIGHT))
// Three buttons fit side by side on a phone 320 points wide.
export const compactButtonStyles = buttonSet(
  vary(ofHeight(COMPACT_HEIGHT), { defaultContainer: { minWidth: 80 } }),
)

/**
 * The badge's layer fills its parent, and its padding moves the centred badge by half its size:
 * 27.5 to the left and 20 up. The corner badge has negative offsets instead, so it juts out over
 * the edge.
 */
const styles = StyleSheet.create({
  dot: { backgroundColor: COLORS.VERMILION, right: -4, top: -3 },
  badge: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 40,
    paddingRight: 55,
  },
  cornerBadge: { left: -4, position: 'absolute', top: -8 },
  icon: { marginBottom: 4 },
  label: {
    ...LETTERING.strongCaption,
    color: COLORS.WHITE,
    letterSpacing: 0.17,
    textAlign: 'center',
    textShadowColor: rgba(COLORS.BLACK, 0.24),
    textShadowOffset: { height: 0.5, width: 0 },
    textTransform: 'uppercase',
  },
})
