import { useEffect, useImperativeHandle, useLayoutEffect, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { CastEngine, type CastProps } from './CastEngine'

interface Props extends CastProps {
  readonly style?: StyleProp<ViewStyle>
}

/** Stands in the picture's place while the video plays on another screen. */
export const VizbeeProxyPlayer = (props: Props) => {
  const [engine] = useState(() => new CastEngine(props))
  useLayoutEffect(() => {
    engine.props = props
  })
  useImperativeHandle(props.ref, () => engine, [engine])
  useEffect(() => engine.begin(), [engine])
  return <View style={props.style} />
}
