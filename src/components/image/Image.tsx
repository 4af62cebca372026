import { Image as BaseImage, type ImageProps } from '../base/Image'

/** A picture, ordered at the size at which it is shown. */
export const Image = ({ compression = 60, ...props }: ImageProps) => (
  <BaseImage compression={compression} {...props} />
)
