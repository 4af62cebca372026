import { View } from 'react-native'
import { logoDisc, QORTeamLogo } from '@/components/player/QORTeamLogo'
import { matchupStyles } from './matchupStyles'

/** A club's logo on its disc, which stays empty while nobody knows the club. */
export const ClubDisc = ({ abbr }: { readonly abbr: string | null | undefined }) =>
  abbr ? (
    <QORTeamLogo {...logoDisc} imageSize={32} size={48} teamAbbr={abbr} />
  ) : (
    <View style={matchupStyles.disc} />
  )
