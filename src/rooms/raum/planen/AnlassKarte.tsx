import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { kurz, wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { Ortswahl } from './Ortswahl'
import { Planerkasten } from './Planerkasten'
import { Terminfrage } from './Terminfrage'
import type { Anlass, Terminantwort } from './typen'

export interface AnlassProps {
  a: Anlass
  onNeu: () => Promise<unknown>
}

/** What the member has picked and not sent yet. */
interface Auswahl {
  termine: Record<string, Terminantwort>
  ort: string
}

const NICHTS: Auswahl = { termine: {}, ort: '' }

/** When and where could we meet? Everybody answers, whoever asked decides. */
export function AnlassKarte({ a, onNeu }: AnlassProps) {
  const [{ termine, ort }, setAuswahl] = useState(NICHTS)
  const { tu, laeuft, fehler } = useTun()
  if (a.status === 'festgelegt') return <Festes a={a} />
  const offen = a.status === 'offen' && !a.frist_vorbei

  const abgeben = () =>
    void tu(async () => {
      try {
        await api(pfad`/me/anlaesse/${a.id}/stimme`, 'POST', { termine, ort_id: ort })
      } catch (grund) {
        // The member may have voted on another device, or it was called off.
        await onNeu()
        throw grund
      }
      await onNeu()
      setAuswahl(NICHTS)
    })

  return (
    <Karte titel={a.titel}>
      <Schrift art="neben" staerke={700} farbe={offen ? 'korall' : 'nebel'}>
        {standText(a)}
      </Schrift>
      {a.text ? <Schrift>{a.text}</Schrift> : null}
      <Schrift art="neben" farbe="nebel">
        {infozeile(a)}
      </Schrift>
      {a.termine.map((termin) => (
        <Terminfrage
          key={termin.id}
          termin={termin}
          antwort={termine[termin.id] ?? termin.meine}
          onWahl={
            offen
              ? (antwort) => setAuswahl({ ort, termine: { ...termine, [termin.id]: antwort } })
              : undefined
          }
        />
      ))}
      <Ortswahl
        a={a}
        gewaehlt={ort || a.ort_wahl?.meine}
        // It is final once sent: a second tap takes back what was tapped by mistake.
        onWahl={
          offen && !a.ort_wahl?.meine
            ? (neuer) => setAuswahl({ termine, ort: neuer === ort ? '' : neuer })
            : undefined
        }
      />
      {offen ? (
        <Knopf
          klein
          titel={t('anl.abgeben', 'Stimme abgeben')}
          laedt={laeuft}
          disabled={!ort && !Object.keys(termine).length}
          onPress={abgeben}
        />
      ) : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {a.ich_planer && a.status === 'offen' ? <Planerkasten a={a} onNeu={onNeu} /> : null}
    </Karte>
  )
}

function Festes({ a }: { a: Anlass }) {
  const gehen = useGehen()
  const { start } = a.termine.find(({ id }) => id === a.termin_id) ?? {}
  const ort = a.orte?.find(({ id }) => id === a.ort_id)?.name
  return (
    <Karte titel={a.titel}>
      <Schrift>
        🗓 {wann(start)} · 📍 {ort}
      </Schrift>
      <Knopf
        klein
        leise
        titel={t('anl.zum_erlebnis', 'Zum Erlebnis')}
        onPress={() => gehen({ pathname: '/erlebnis/[id]', params: { id: a.erlebnis_id ?? '' } })}
        style={stil.links}
      />
    </Karte>
  )
}

function standText({ status, frist_vorbei }: Anlass): string {
  if (status === 'abgesagt') return t('anl.abgesagt', 'Abgesagt')
  return frist_vorbei ? t('anl.frist_um', 'Frist um') : `🗳 ${t('anl.abstimmen', 'Abstimmen')}`
}

const infozeile = ({ planer, abgestimmt, eingeladen, status, frist, mindestens }: Anlass): string =>
  [
    t('anl.von', 'geplant von {name}', { name: planer }),
    t('anl.gestimmt', '{n} von {m} haben abgestimmt', { n: abgestimmt, m: eingeladen + 1 }),
    status === 'offen' && t('anl.bis', 'bis {zeit}', { zeit: kurz(frist) }),
    mindestens > 0 && t('anl.ab', 'findet statt ab {n}', { n: mindestens }),
  ]
    .filter(Boolean)
    .join(' · ')

const stil = StyleSheet.create({ links: { alignSelf: 'flex-start' } })
