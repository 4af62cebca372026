/**
 * Answers each orientation query at once through its callback, and never calls a device
 * orientation listener.
 */
type Answer<Value> = (value: Value) => void

// Tests hold the device upright.
export default {
  addDeviceOrientationListener: () => undefined,
  getAutoRotateState: (answer: Answer<boolean>) => answer(true),
  getDeviceOrientation: (answer: Answer<string>) => answer('PORTRAIT'),
  removeDeviceOrientationListener: () => undefined,
}
