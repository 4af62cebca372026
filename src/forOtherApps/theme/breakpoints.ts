// Window widths at which styles change.
export const mobileOnlyWidth = 300
export const mobileWidth = 480
export const tabletWidth = 768
export const desktopShortWidth = 960
export const desktopWidth = 992
export const tabletLandscapeWidth = 1024
export const largeDesktopWidth = 1200
