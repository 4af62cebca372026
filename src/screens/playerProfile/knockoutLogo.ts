import { cdnStaticDomain } from '@/config/environment/hosts'

const LOGOS = `${cdnStaticDomain}/content/public/static/img/vuzazad/app/2.0/knockout-logos`

/** A club's logo as a pale pattern; the league's own for a player without a club. */
export const getKnockoutLogo = (abbreviation: string) => `${LOGOS}/${abbreviation || 'QOR'}.png`
