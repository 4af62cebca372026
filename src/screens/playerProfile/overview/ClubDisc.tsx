import { View } from 'react-native'
import { logoDisc, QORTeamLogo } from '@/components/player/QORTeamLogo'
import { matchupStyles } from './matchupStyles'

/** A club's logo on a disc, which is empty if the club isn't known. */
export const ClubDisc = ({ abbr }: { readonly abbr: string | null | undefined }) =>
  abbr ? (
    <QORTeamLogo {...logoDisc} imageSize={32} size={48} teamAbbr={abbr} />
  ) : (
    <View style={matchupStyles.disc} />
  )
