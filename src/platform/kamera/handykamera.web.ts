import { launchCameraAsync } from 'expo-image-picker'

export const kameraOeffnen = launchCameraAsync

/** A page that goes takes the choice along. */
export const liegengeblieben = async (): Promise<readonly never[]> => []
