/** The faces of the texts that the platform's own views write. */
export const TYPEFACES = {
  regular: 'TitilliumWeb-Regular',
  semiBold: 'TitilliumWeb-SemiBold',
  bold: 'TitilliumWeb-Bold',
} as const
