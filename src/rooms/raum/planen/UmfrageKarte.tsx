import { StyleSheet, View } from 'react-native'
import { Umfrageantwort } from '@/chats/beilage/karten/Umfrageantwort'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { prozentText } from '@/shell/schreibweise/einheiten'
import { kurz } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import type { Raumumfrage } from './typen'

interface Props {
  u: Raumumfrage
  raumId: string
  onNeu: () => Promise<unknown>
}

/** A question to the room. Once it is over, everybody reads the result. */
export function UmfrageKarte({ u, raumId, onNeu }: Props) {
  const { tu, laeuft, fehler } = useTun()
  const offen = u.status === 'offen'

  const stimmen = (antwort_id: string) =>
    void tu(async () => {
      try {
        await api(pfad`/me/kunden-raeume/${raumId}/umfragen/${u.id}/stimme`, 'POST', { antwort_id })
      } finally {
        // Also after a refusal: the member may have voted on another device.
        await onNeu()
      }
    })

  return (
    <Karte titel={u.frage}>
      <View role="radiogroup" aria-label={u.frage} style={stil.antworten}>
        {u.antworten.map(({ id, text }) => {
          const meine = id === u.meine_stimme
          const ergebnis = u.ergebnis_sichtbar ? u.ergebnis?.find((eines) => eines.id === id) : undefined
          return (
            <Umfrageantwort
              key={id}
              text={ergebnis && !offen ? `${ergebnis.platz}. ${text}` : text}
              meine={meine}
              ergebnis={
                ergebnis && { ...ergebnis, text: `${ergebnis.stimmen} · ${prozentText(ergebnis.anteil)}` }
              }
              disabled={!offen || Boolean(u.meine_stimme) || laeuft}
              onPress={() => stimmen(id)}
              farben={{ rand: meine ? F.korallText : F.linie, balken: `${F.violett}40`, grund: F.nacht }}
            />
          )
        })}
      </View>
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      <Schrift art="klein" farbe="nebel">
        {fusszeile(u, offen)}
      </Schrift>
    </Karte>
  )
}

const fusszeile = ({ stimmen_gesamt: n, endet_at, ergebnis_sichtbar }: Raumumfrage, offen: boolean): string =>
  [
    n === 1 ? t('cb.u_stimme', '1 Stimme') : t('cb.u_stimmen', '{n} Stimmen', { n }),
    offen ? t('anl.bis', 'bis {zeit}', { zeit: kurz(endet_at) }) : t('anl.vorbei', 'vorbei'),
    offen && !ergebnis_sichtbar && t('cb.u_verdeckt', 'Ergebnis am Ende'),
  ]
    .filter(Boolean)
    .join(' · ')

const stil = StyleSheet.create({ antworten: { gap: ABSTAND.s } })
