import { cdnStaticDomain } from '@/config/environment/hosts'

const defaultAvatar = (size: string) =>
  `${cdnStaticDomain}/content/public/static/img/vuzazad/avatar/${size}/DEF.png`

/** The picture of a team without one: in lists, and where it is drawn large. */
export const defaultAvatarImageUrl = defaultAvatar('50x50')
export const defaultAvatarImageUrlLarge = defaultAvatar('120x120')
