import type { PropsWithChildren } from 'react'

interface SvgProps {
  readonly height: number
  readonly viewBox: string
  readonly width: number
  readonly testID?: string | undefined
}

interface PathProps {
  readonly d: string
  readonly fill: string
  readonly fillRule?: 'evenodd' | 'nonzero'
  readonly transform?: string
}

// A browser draws these by itself, and the first view would have to wait for the library.

export const Svg = ({ testID, ...props }: PropsWithChildren<SvgProps>) => (
  <svg aria-hidden="true" data-testid={testID} {...props} />
)

export const Path = (props: PathProps) => <path {...props} />
