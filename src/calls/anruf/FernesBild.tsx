import { useRef, useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native'
import { DOPPEL_MS } from '@/media/zoom/zoom'
import { Anrufbild } from '@/platform/anruf/Anrufbild'
import { t } from '@/shell/texte'
import { type Passung, passung, umschalten } from '../verbindung/passung'
import type { Verbindungsstand } from '../verbindung/verbindung'

/** The other's picture: whole or filling the screen, as it fits best, or as the member wants it with a double tap. */
export function FernesBild({ leitung }: { leitung: Verbindungsstand }) {
  const { fern, spuren, drueben, gemessen } = leitung
  const { width: schirmBreite, height: schirmHoehe } = useWindowDimensions()
  const [manuell, setManuell] = useState<Passung>()
  const getippt = useRef(0)
  const { breite, hoehe } = gemessen ?? { breite: 0, hoehe: 0 }
  const wie = passung({ breite, hoehe, quer: drueben.quer, schirmBreite, schirmHoehe, manuell })

  function tippen() {
    const doppelt = Date.now() - getippt.current < DOPPEL_MS
    getippt.current = doppelt ? 0 : Date.now()
    if (doppelt) setManuell(umschalten(wie))
  }

  return (
    <Pressable
      accessibilityHint={t('wa.bild_doppeltipp', 'Doppeltippen: ganzes Bild oder Bild füllen')}
      onPress={tippen}
      style={StyleSheet.absoluteFill}
    >
      <Anrufbild key={spuren} strom={fern} ganz={wie === 'contain'} style={stil.bild} />
    </Pressable>
  )
}

const stil = StyleSheet.create({ bild: { flex: 1, backgroundColor: '#0c0511' } })
