import { router } from 'expo-router'
import { useCallback, useEffect, useRef, useState } from 'react'
import { beiSicht } from '@/platform/sichtbar'
import { useFokus } from '@/platform/useFokus'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { nacheinander } from '@/shell/daten/senden/nacheinander'
import { voruebergehend } from '@/shell/daten/voruebergehend'
import { jaNein } from '@/shell/fragen/jaNein'
import { t } from '@/shell/texte'
import type { Sicher } from '../typen'

interface Gesagt {
  art: 'ok' | 'fehler'
  text: string
}

/**
 * The address to which an alarm goes is the one that the field shows: while the net is up, a corrected one is saved as
 * soon as the field, the page or the app is left.
 */
export function useVertrauensadresse(id: string, sicher: Sicher, onNeu: () => Promise<unknown>) {
  const bisher = sicher.meine_vertrauensperson ?? ''
  /** It counts until the record has another one than when it was typed. */
  const [getippt, setGetippt] = useState<{ text: string; statt: string }>()
  const [gesagt, setGesagt] = useState<Gesagt>()
  const wert = getippt?.statt === bisher ? getippt.text : bisher
  const gilt = sicher.checkin && sicher.vertrauensperson
  /** What was sent last, whatever has become of it. */
  const gesendet = useRef('')

  /** The page is before the member. */
  const offen = useRef(true)

  const sichern = async (): Promise<void> => {
    const an = wert.trim()
    if (!gilt || an === bisher || an === gesendet.current) return
    gesendet.current = an
    try {
      const netz = { an: true, vertrauensperson: true, an_email: an }
      await nacheinander(`netz ${id}`, () => api(pfad`/me/erlebnisse/${id}/checkin`, 'PUT', netz))
      setGesagt({ art: 'ok', text: t('ewz.adresse_gilt', 'Gespeichert: {an}', { an }) })
      await onNeu()
    } catch (grund) {
      gesendet.current = ''
      const { message: text } = grund as Error
      if (offen.current) return setGesagt({ art: 'fehler', text })
      const spaeter = voruebergehend(grund)
      const weiter = await jaNein({
        titel: t('ewz.adresse_nicht', 'Deine Vertrauensperson ist noch die alte: {an}', { an: bisher }),
        text,
        ja: spaeter ? t('af.nochmal', 'Nochmals versuchen') : t('ewz.adresse_aendern', 'Adresse ändern'),
      })
      if (weiter && spaeter) await sichern()
      else if (weiter) router.push({ pathname: '/erlebnis/[id]', params: { id } })
    }
  }

  const letztes = useRef(sichern)
  useEffect(() => {
    letztes.current = sichern
  })
  useFokus(
    useCallback(() => {
      offen.current = true
      return () => {
        offen.current = false
        void letztes.current()
      }
    }, []),
  )
  useEffect(() => beiSicht((da) => void (da || letztes.current())), [])

  const schreiben = (text: string) => {
    setGetippt({ text, statt: bisher })
    setGesagt(undefined)
  }
  return { wert, schreiben, sichern: () => void sichern(), gesagt }
}
