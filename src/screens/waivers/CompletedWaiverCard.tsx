/*
 * Shows how one processed claim ended: a header for success or denial with the date, the players
 * moved, and a report line. If other teams claimed too, a press on the report line unfolds their
 * claims below it. Whether it is unfolded is state of the card itself, while the wording of bids
 * and of the subtitle comes from `claimOutcome`, for the team and its rivals alike.
 */
import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { CardItem } from '@/components/card/CardItem'
import { CallToActionCard } from '@/components/feedCards/CallToActionCard'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { getClubLine } from '@/components/player/tablePlayerTexts'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { LETTERING } from '@/components/theme/lettering'
import { defaultAvatarImageUrl } from '@/config/constants/defaultPictures'
import type { PlayerDetail } from '@/domain/player/selectors'
import { formattedDate } from '@/util/dates'
import { ClaimPlayers } from './ClaimPlayers'
import { type CompetingClaim, getSubtitle, offerText } from './claimOutcome'
import type { CompletedClaim } from './waiversView'

interface Props {
  readonly claim: CompletedClaim
  readonly hidePlayerRank: boolean
}

/**
 * Takes the short name, where the pending tab takes `name`. It stands outside the component, so it
 * is the same function on each render.
 */
const textsOf = (player: PlayerDetail) => ({ club: getClubLine(player), name: player.shortName })

/** The result of a claim. A press shows the other teams' claims for the player. */
export const CompletedWaiverCard = memo(({ claim, hidePlayerRank }: Props) => {
  // Each card has its own state, so several can be unfolded at once. The state goes with the card:
  // if the list unmounts it, the card is folded when it comes back.
  const [isExpanded, setExpanded] = useState(false)
  const { budget, otherWaiverRequests, processedEndDate, successful } = claim
  // Decides whether the report line can be pressed, whether it has a chevron and whether it has an
  // expanded state. Without rivals that state is `undefined` and not false, since false would
  // present the line as something that can be unfolded.
  const hasRivals = otherWaiverRequests.length > 0
  return (
    <View style={styles.card}>
      <CallToActionCard
        failed={!successful}
        headerText={successful ? 'Successful Waiver Claim' : 'Claim Denied'}
        successful={successful}
        timestamp={formattedDate(processedEndDate, 'EEE, MMM d')}
      >
        <CardItem body divider padding={12}>
          <ClaimPlayers
            addPlayer={claim.addPlayer}
            dropPlayer={claim.dropPlayer}
            hidePlayerRank={hidePlayerRank}
            offer={offerText(budget)}
            tab="report"
            textsOf={textsOf}
          />
        </CardItem>
        <CardItem body padding={12}>
          <TouchableDebounce
            accessibilityState={{ expanded: hasRivals ? isExpanded : undefined }}
            activeOpacity={1}
            debounceTime={0}
            disabled={!hasRivals}
            onPress={() => setExpanded(!isExpanded)}
            style={styles.row}
          >
            <View style={styles.texts}>
              <Text style={LETTERING.strongText}>Report</Text>
              <Text style={styles.detail}>{getSubtitle(claim)}</Text>
            </View>
            {hasRivals ? (
              <Icon
                color={COLORS.MINE_SHAFT}
                name={isExpanded ? ICON_TYPES.CHEVRON_UP : ICON_TYPES.CHEVRON_DOWN}
                size={24}
              />
            ) : null}
          </TouchableDebounce>
          {isExpanded
            ? otherWaiverRequests.map((rival) => <Rival {...rival} key={rival.teamId} />)
            : null}
        </CardItem>
      </CallToActionCard>
    </View>
  )
})

/**
 * One competing claim; a tick marks it if it succeeded. `||` makes the default picture replace an
 * empty `teamImageUrl` too, which `??` would let through. The card uses `teamId` as the key, so a
 * team may appear only once among the rivals. Being declared below the card does no harm, as the
 * name is read only when a card renders.
 */
const Rival = ({ budget, successful, teamImageUrl, teamManager, teamName }: CompetingClaim) => (
  <View style={[styles.row, styles.rival]}>
    <Avatar size={32} source={teamImageUrl || defaultAvatarImageUrl} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={LETTERING.strongText}>
        {`${teamName}${offerText(budget)}`}
      </Text>
      <Text style={styles.manager}>{teamManager}</Text>
    </View>
    {successful ? (
      <Icon
        accessibilityLabel="Successful"
        color={COLORS.JADE}
        name={ICON_TYPES.CHECK_SIMPLE}
        size={24}
      />
    ) : null}
  </View>
)

/**
 * `texts` takes the free width in both kinds of row, which moves the icon to the far edge and
 * gives a long team name a limit at which it is cut.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 8, paddingHorizontal: 8 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  rival: { paddingTop: 12 },
  texts: { flex: 1 },
  detail: { ...LETTERING.caption, color: COLORS.SCORPION },
  manager: { ...LETTERING.finePrint, color: COLORS.SCORPION },
})
