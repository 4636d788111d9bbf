import { Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location'
import { t } from '@/shell/texte'
import type { Ort } from '../typen'

/** Where the device is, as roughly as it can tell. Fails when the member doesn't let us. */
export async function hier(): Promise<Pick<Ort, 'lat' | 'lon'>> {
  const { granted } = await requestForegroundPermissionsAsync()
  if (!granted) throw new Error(t('app.kein_standort', 'Kein Standortzugriff.'))
  const { coords } = await getCurrentPositionAsync({ accuracy: Accuracy.Low }).catch(() => {
    // The system's own words are English, and for developers.
    throw new Error(t('app.standort_unbekannt', 'Dein Gerät findet gerade keinen Standort.'))
  })
  return { lat: coords.latitude, lon: coords.longitude }
}
