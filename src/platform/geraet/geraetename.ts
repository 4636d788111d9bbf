import { modelName, osName } from 'expo-device'

/** What the member knows this device by. */
export const geraetename = (): string => modelName ?? osName ?? ''
