import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBlase } from '@/shell/aussehen/useBlase'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { prozentText } from '@/shell/schreibweise/einheiten'
import { wann } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useHier } from '../../hier'
import type { BildProps } from '../../inhalt/Ansicht'
import type { UmfrageBeilage } from '../typen'
import { Fort } from './Kachel'
import { Umfrageantwort } from './Umfrageantwort'

/** A question with answers, one of which the member may choose. */
export function UmfrageKarte({ nachricht: { beilage, von_mir } }: BildProps) {
  const { melden, auffrischen } = useHier()
  const farben = useBlase(von_mir)
  const { tu, laeuft } = useTun(melden)
  // The reply to a vote shows until the chat brings a newer record.
  const [gestimmt, setGestimmt] = useState<{ auf: unknown; danach: UmfrageBeilage }>()
  const b = gestimmt?.auf === beilage ? gestimmt?.danach : beilage
  if (b?.art !== 'umfrage') return null
  if (b.weg) {
    const text = t('cb.unbekannt', 'Diese Nachricht kann hier noch nicht angezeigt werden.')
    return <Fort vonMir={von_mir} text={text} />
  }
  const farbe = farben.schrift
  const rand = von_mir ? farben.zeichen : F.milch
  const grund = von_mir ? farben.abgesetzt : `${F.violett}40`
  const offen = b.status === 'offen'
  const frei = offen && !b.meine_stimme && !laeuft

  const stimmen = (antwort_id: string) =>
    tu(async () => {
      const danach = await api<UmfrageBeilage>(pfad`/me/chat-umfragen/${b.id}/stimme`, 'POST', { antwort_id })
      setGestimmt({ auf: beilage, danach })
      auffrischen()
    })

  return (
    <View style={stil.umfrage}>
      <Schrift staerke={700} farbe={farbe}>
        📊 {b.frage}
      </Schrift>
      {b.antworten?.map(({ id, text }) => {
        const meine = b.meine_stimme === id
        const anteil = b.ergebnis_sichtbar ? b.ergebnis?.find((eines) => eines.id === id)?.anteil : undefined
        return (
          <Umfrageantwort
            key={id}
            text={meine ? `✓ ${text}` : text}
            meine={meine}
            ergebnis={anteil === undefined ? undefined : { anteil, text: prozentText(anteil) }}
            disabled={!frei}
            onPress={() => stimmen(id)}
            farben={{ schrift: farbe, rand: meine ? rand : `${rand}59`, balken: grund }}
          />
        )
      })}
      <Schrift art="klein" farbe={farben.neben}>
        {fusszeile(b, offen)}
      </Schrift>
    </View>
  )
}

const fusszeile = ({ endet_at, stimmen_gesamt: n = 0, ergebnis_sichtbar }: UmfrageBeilage, offen: boolean) =>
  [
    offen ? `${t('cb.u_bis', 'Läuft bis')} ${wann(endet_at)}` : t('cb.u_vorbei', 'Beendet'),
    n === 1 ? t('cb.u_stimme', '1 Stimme') : t('cb.u_stimmen', '{n} Stimmen', { n }),
    offen && !ergebnis_sichtbar && t('cb.u_verdeckt', 'Ergebnis am Ende'),
  ]
    .filter(Boolean)
    .join(' · ')

const stil = StyleSheet.create({ umfrage: { gap: ABSTAND.s, minWidth: 220 } })
