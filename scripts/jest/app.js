jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
// Its native half is missing here; a test sees what stands there, not how it came.
jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  default: { View: require('react-native').View },
}))
// It reaches into its native half as it is imported.
jest.mock('expo-audio', () => ({ RecordingPresets: {} }))
