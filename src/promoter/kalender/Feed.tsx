import { useState } from 'react'
import { Linking } from 'react-native'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { Linkknoepfe } from '../bereich/Linkknoepfe'
import type { Feedlink } from './typen'

interface Props {
  aktiv: boolean
  onGeaendert: () => Promise<unknown>
}

/** The same dates in the calendar of the phone. */
export function Feed({ aktiv, onGeaendert }: Props) {
  const { tu, laeuft, fehler } = useTun()
  const [link, setLink] = useState('')

  const abonnieren = () =>
    tu(async () => {
      const neu = await api<Feedlink>('/promoter/kalender/feed', 'POST')
      // The old link is dead by now: this one must be seen, whether or not a calendar app takes it.
      setLink(neu.url ?? neu.webcal)
      await onGeaendert()
      await Linking.openURL(neu.webcal).catch(() => undefined)
    })
  const widerrufen = () =>
    tu(async () => {
      await api('/promoter/kalender/feed', 'DELETE')
      setLink('')
      await onGeaendert()
    })

  return (
    <Karte titel={t('kal.feed_titel', 'Kalender abonnieren')} icon="calendar-outline">
      <Schrift art="neben" farbe="nebel">
        {t(
          'kal.feed_text',
          'Ein persönlicher Link für Google, Apple oder Outlook — dein Kalender bleibt von selbst aktuell. Gib ihn nicht weiter; du kannst ihn jederzeit widerrufen.',
        )}
      </Schrift>
      {link ? (
        <>
          <Schrift selectable art="neben" farbe="korall">
            {link}
          </Schrift>
          <Linkknoepfe link={link} />
        </>
      ) : null}
      <Knopf
        klein
        leise={aktiv}
        titel={
          aktiv
            ? t('kal.feed_erneuern', 'Neuen Link erzeugen (der alte gilt nicht mehr)')
            : t('kal.feed_neu', 'Abo-Link erzeugen')
        }
        laedt={laeuft}
        onPress={abonnieren}
      />
      {aktiv ? (
        <Knopf klein leise titel={t('kal.feed_weg', 'Widerrufen')} disabled={laeuft} onPress={widerrufen} />
      ) : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      <Schrift art="klein" farbe="nebel">
        {t(
          'kal.erinnerung',
          'Erinnerungen (7 Tage und 1 Tag vor Ende der Qualifikation, 1 Tag vor dem Event) kommen als Push, wenn «Promoter-Neuigkeiten» in deinen Benachrichtigungen an ist.',
        )}
      </Schrift>
    </Karte>
  )
}
