/*
 * Keeps one `CastEngine` for the life of the component, hands it the latest props and exposes it
 * through the ref.
 */
import { useEffect, useImperativeHandle, useLayoutEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { MediaDetails } from '../controls/info/MediaDetails'
import { CastEngine, type CastProps } from './CastEngine'
import { useTelevision } from './useTelevision'

interface Props extends CastProps {
  readonly style?: StyleProp<ViewStyle>
}

/** Plays the video on a television through `CastEngine`, and shows its poster here. */
export const VizbeeProxyPlayer = (props: Props) => {
  const [engine] = useState(() => new CastEngine(props))
  // Runs after every render, and before the effect that calls `begin`, so the engine doesn't work
  // with old props.
  useLayoutEffect(() => {
    engine.props = props
  })
  useImperativeHandle(props.ref, () => engine, [engine])
  // The function that `begin` returns, if any, ends the engine's work on unmounting.
  useEffect(() => engine.begin(), [engine])
  useTelevision(props)
  const { imageSrc, title } = props.currentVideo ?? {}
  return (
    <View style={props.style}>
      <MediaDetails imageSrc={imageSrc} style={StyleSheet.absoluteFill} title={title} />
    </View>
  )
}
