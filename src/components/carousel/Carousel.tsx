import type { PropsWithChildren } from 'react'
import {
  DEFAULT_CONTAINER_MAX_WIDTH,
  NARROW_CONTAINER_MAX_WIDTH,
} from '@/config/constants/containerWidths'
import { Carousel as BaseCarousel, type CarouselProps } from '../base/Carousel'
import { LayoutConsumer } from '../layout/LayoutConsumer'

type Props<Item> = Omit<CarouselProps<Item>, 'windowWidth'> &
  Partial<Pick<CarouselProps<Item>, 'windowWidth'>>

/** A carousel as wide as the app's columns. */
export const Carousel = <Item,>({ maxWidth, ...props }: PropsWithChildren<Props<Item>>) => (
  <LayoutConsumer>
    {({ isTablet, window }) => (
      <BaseCarousel
        marginHorizontal={8}
        windowWidth={window.width}
        {...props}
        maxWidth={maxWidth || (isTablet ? DEFAULT_CONTAINER_MAX_WIDTH : NARROW_CONTAINER_MAX_WIDTH)}
      />
    )}
  </LayoutConsumer>
)
