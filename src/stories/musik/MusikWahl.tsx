import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { api } from '@/shell/daten/api'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Musikliste } from '../typen'
import { danach } from './danach'
import { StoryMusik } from './StoryMusik'

/** Fetched once a run; a failure leaves it for the next picker. */
let stuecke: Musikliste['liste']

async function laden(): Promise<Musikliste['liste']> {
  if (!stuecke) {
    const { an, liste } = await api<Musikliste>('/me/status-musik')
    stuecke = (an && liste) || []
  }
  return stuecke
}

interface Props {
  /** A track's id, empty for none. */
  wert: string
  onWahl: (id: string) => void
}

/** Each tap chooses the next track, which plays at once. */
export function MusikWahl({ wert, onWahl }: Props) {
  const [liste, setListe] = useState(stuecke)
  useEffect(() => {
    laden().then(setListe, () => undefined)
  }, [])
  if (!liste?.length) return null
  const gewaehlt = liste.find(({ id }) => id === wert)
  return (
    <>
      <Tippflaeche
        role="button"
        aria-label={[t('sm.waehlen', 'Musik wählen'), gewaehlt?.titel].filter(Boolean).join(': ')}
        onPress={() => onWahl(danach(liste, wert))}
        style={[stil.pille, { backgroundColor: gewaehlt ? F.korall : 'rgba(22,10,28,.55)' }]}
      >
        <Schrift art="neben" staerke={700} farbe="#ffffff" numberOfLines={1}>
          {`🎵 ${gewaehlt?.titel ?? t('sm.ohne', 'Musik')}`}
        </Schrift>
      </Tippflaeche>
      <StoryMusik id={gewaehlt?.id} pause={false} />
    </>
  )
}

const stil = StyleSheet.create({
  pille: {
    alignSelf: 'flex-start',
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: ABSTAND.l,
    borderRadius: R.pille,
  },
})
