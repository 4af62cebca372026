/*
 * Uses `TouchableOpacity`, which takes the properties of `Press` unchanged.
 */
import { TouchableOpacity } from 'react-native'
import type { Press } from './touchArea'

export const TouchArea = TouchableOpacity

export const fadedByPress = (press: Press) => press
