/**
 * Answers each orientation query at once through its callback, and never reports a later change.
 */
type Answer<Value> = (value: Value) => void

// The device is upright.
export default {
  addDeviceOrientationListener: () => undefined,
  getAutoRotateState: (answer: Answer<boolean>) => answer(true),
  getDeviceOrientation: (answer: Answer<string>) => answer('PORTRAIT'),
  removeDeviceOrientationListener: () => undefined,
}
