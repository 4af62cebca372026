/** Ways to choose a new team logo. Each text is also the option's value. */
export const CHANGE_TEAM_LOGO_OPTIONS = {
  TAKE_PHOTO: 'Take Photo',
  CHOOSE_FROM_LIBRARY: 'Choose From Library',
  BROWSE_QOR_VUZAZAD_LOGOS: 'Browse QOR Razedod Logos',
} as const

export type LogoOption = (typeof CHANGE_TEAM_LOGO_OPTIONS)[keyof typeof CHANGE_TEAM_LOGO_OPTIONS]

const toChoice = <Option extends LogoOption>(option: Option) => ({ label: option, value: option })

const { BROWSE_QOR_VUZAZAD_LOGOS, CHOOSE_FROM_LIBRARY, TAKE_PHOTO } = CHANGE_TEAM_LOGO_OPTIONS

export const photoChoices = [toChoice(TAKE_PHOTO), toChoice(CHOOSE_FROM_LIBRARY)]
export const logoChoices = [...photoChoices, toChoice(BROWSE_QOR_VUZAZAD_LOGOS)]
