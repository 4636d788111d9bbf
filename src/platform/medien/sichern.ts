import { cacheDirectory, deleteAsync, downloadAsync, moveAsync } from 'expo-file-system/legacy'
import { Asset, requestPermissionsAsync } from 'expo-media-library'
import { shareAsync } from 'expo-sharing'
import { endungAus } from './endung'
import { herunterladen } from './herunterladen'

interface Datei {
  adresse: string
  /** Without its ending. */
  name: string
  art: 'foto' | 'video' | 'sprache'
  /** Above the system's sheet. */
  titel: string
}

/** Puts a picture or video among the member's own, and a recording wherever they like. */
export async function sichern(datei: Datei): Promise<'gesichert' | 'verboten' | 'geoeffnet'> {
  try {
    return await aufsGeraet(datei)
  } catch {
    // A browser offers the download in its own way.
    await herunterladen(datei.adresse)
    return 'geoeffnet'
  }
}

async function aufsGeraet({
  adresse,
  name,
  art,
  titel,
}: Datei): Promise<'gesichert' | 'verboten' | 'geoeffnet'> {
  const basis = cacheDirectory + name
  const { status, headers } = await downloadAsync(adresse, basis)
  if (status >= 400) throw new Error(String(status))
  const ziel = `${basis}.${endungAus(headers, art)}`
  await deleteAsync(ziel, { idempotent: true })
  await moveAsync({ from: basis, to: ziel })
  if (art === 'sprache') {
    await shareAsync(ziel, { dialogTitle: titel })
    return 'geoeffnet'
  }
  const { granted } = await requestPermissionsAsync(true)
  if (!granted) return 'verboten'
  await Asset.create(ziel)
  deleteAsync(ziel, { idempotent: true }).catch(() => undefined)
  return 'gesichert'
}
