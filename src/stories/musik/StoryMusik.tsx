import { useAudioPlayer } from 'expo-audio'
import { useEffect } from 'react'
import { toentVonSelbst } from '@/platform/ton/vonSelbst'
import { adresse } from '@/shell/daten/adresse'
import { useTonFrei } from '@/shell/ton/tonFrei'
import { istStueck } from './istStueck'

const LAUT = 0.6

/** Plays a track again and again, and shows nothing. */
export const StoryMusik = ({ id = '', pause }: { id?: string; pause: boolean }) =>
  istStueck(id) ? <Stueck key={id} id={id} pause={pause} /> : null

function Stueck({ id, pause }: { id: string; pause: boolean }) {
  const spieler = useAudioPlayer({ uri: adresse(`/static/audio/soundtracks/${id}.mp3`) })
  const frei = useTonFrei()
  const spielt = !pause && frei && toentVonSelbst()

  useEffect(() => {
    // A story without its music is still one: no failure is told.
    try {
      spieler.loop = true
      spieler.volume = LAUT
      if (spielt) spieler.play()
      else spieler.pause()
    } catch {}
  }, [spieler, spielt])

  return null
}
