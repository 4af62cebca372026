/** Fonts for texts in `platform`, which can't import the theme. */
export const TYPEFACES = {
  regular: 'TitilliumWeb-Regular',
  semiBold: 'TitilliumWeb-SemiBold',
  bold: 'TitilliumWeb-Bold',
} as const
