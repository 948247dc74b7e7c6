/**
 * Maps each family and style to the name of its font, as literal types, so a style that a family
 * lacks, such as `poppins.black`, fails type checking.
 */
export const fonts = {
  lato: {
    black: 'Lato-Black',
    blackItalic: 'Lato-BlackItalic',
    bold: 'Lato-Bold',
    boldItalic: 'Lato-BoldItalic',
    semiBold: 'Lato-Semibold',
    semiBoldItalic: 'Lato-SemiboldItalic',
    italic: 'Lato-Italic',
    regular: 'Lato-Regular',
  },
  poppins: {
    bold: 'Poppins-Bold',
    boldItalic: 'Poppins-BoldItalic',
    semiBold: 'Poppins-SemiBold',
    semiBoldItalic: 'Poppins-SemiBoldItalic',
    italic: 'Poppins-Italic',
    regular: 'Poppins-Regular',
  },
} as const;
