import { useEffect, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { neueVersionHolen } from '@/platform/app/neueVersionHolen'
import { adresse } from '@/shell/daten/adresse'
import { APP_SCHLUESSEL, EIGENE_VERSION, IM_STORE } from '@/shell/daten/einstellungen'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { neuer } from './neuer'

interface Angebot {
  version: string
  url: string
}

/** Tells of a newer version, wherever no store does. */
export function UpdateBalken() {
  const { top } = useSafeAreaInsets()
  const [angebot, setAngebot] = useState<Angebot>()

  useEffect(() => void angebotLaden().then(setAngebot), [])

  if (!angebot) return null
  return (
    <Pressable
      role="button"
      onPress={() => neueVersionHolen(angebot.url)}
      style={[stil.balken, { paddingTop: top + 10 }]}
    >
      <Schrift art="neben" staerke={700} farbe="#fff" style={stil.text}>
        {t('app.neue_version', 'Neue Version {v} — jetzt laden', { v: angebot.version })}
      </Schrift>
      <Schrift staerke={700} farbe="#fff">
        ›
      </Schrift>
    </Pressable>
  )
}

async function angebotLaden(): Promise<Angebot | undefined> {
  if (IM_STORE) return undefined
  try {
    const antwort = await fetch(adresse('/app/version'), { headers: { 'X-Velun-App': APP_SCHLUESSEL } })
    const angebot: Partial<Angebot> = antwort.ok ? await antwort.json() : {}
    const { version, url = '' } = angebot
    return version && neuer(version, EIGENE_VERSION) ? { version, url } : undefined
  } catch {
    return undefined
  }
}

const stil = StyleSheet.create({
  // White can be read on this shade in both themes.
  balken: {
    flexDirection: 'row',
    gap: 12,
    paddingBottom: 10,
    paddingHorizontal: 20,
    backgroundColor: '#c92a55',
  },
  text: { flex: 1 },
})
