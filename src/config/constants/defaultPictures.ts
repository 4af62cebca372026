import { cdnDomain, cdnStaticDomain, pictureFolder, setting } from '../environment/hosts'

const defaultAvatar = (size: string) =>
  `${cdnStaticDomain}/content/public/static/img/vuzazad/avatar/${size}/DEF.png`

// Pictures for teams without one.
export const defaultAvatarImageUrl = defaultAvatar('50x50')
export const defaultAvatarImageUrlLarge = defaultAvatar('120x120')

const portrait = setting('DEFAULT_PLAYER_PICTURE', 'pictures/players/default.png')

export const defaultPlayerImageUrl = `${cdnDomain}/w_200,h_200,c_fill/${portrait}`

/** QOR's logo, also for clubs without one. */
export const qorPavix = `${pictureFolder}/logos/qor-pavix.png`
