import {
  Accuracy,
  hasStartedLocationUpdatesAsync,
  isBackgroundLocationAvailableAsync,
  type LocationObject,
  startLocationUpdatesAsync,
  stopLocationUpdatesAsync,
} from 'expo-location'
import { defineTask, isAvailableAsync } from 'expo-task-manager'
import { alsStelle, type Stelle } from './stelle'

const TAKT_MS = 30_000

/**
 * Hears where the device is while the app is out of sight, once `orten` has begun. The system may start the app for it
 * without a screen, so this is said as the app's code is loaded.
 */
export const imHintergrund = (aufgabe: string, melden: (stelle?: Stelle) => Promise<void>): void =>
  defineTask<{ locations?: LocationObject[] }>(aufgabe, async ({ data, error }) => {
    const letzte = data?.locations?.at(-1)
    if (!error) await melden(letzte && alsStelle(letzte))
  })

export const kannHintergrund = async (): Promise<boolean> =>
  (await isAvailableAsync()) && (await isBackgroundLocationAvailableAsync())

/** The notice stands for as long as the device tells where it is. */
export const orten = (
  aufgabe: string,
  notificationTitle: string,
  notificationBody: string,
  notificationColor: string,
): Promise<void> =>
  startLocationUpdatesAsync(aufgabe, {
    accuracy: Accuracy.Balanced,
    timeInterval: TAKT_MS,
    distanceInterval: 0,
    deferredUpdatesInterval: TAKT_MS,
    pausesUpdatesAutomatically: false,
    showsBackgroundLocationIndicator: true,
    foregroundService: {
      notificationTitle,
      notificationBody,
      notificationColor,
      killServiceOnDestroy: true,
    },
  })

export async function nichtMehrOrten(aufgabe: string): Promise<void> {
  if (await hasStartedLocationUpdatesAsync(aufgabe)) await stopLocationUpdatesAsync(aufgabe)
}
