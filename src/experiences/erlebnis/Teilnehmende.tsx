import { StyleSheet, View } from 'react-native'
import { pfad } from '@/shell/daten/pfad'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import type { Erlebnis, Teilnehmer } from '../typen'
import { laeuft as findetStatt } from './regeln'
import type { Tun } from './useErlebnis'

interface Props {
  e: Erlebnis
  tun: Tun
  laeuft: boolean
}

/** Who comes, for the host, who decides about the others. */
export function Teilnehmende({ e, tun, laeuft }: Props) {
  const { teilnehmer = [] } = e

  async function absagen() {
    const titel = t('ui.e_absagen', 'Event absagen')
    const text = t('ui.e_absagen_t', 'Alle Teilnehmenden bekommen eine neutrale Nachricht.')
    if (await bestaetigen(titel, titel, text)) await tun('absagen')
  }

  return (
    <Karte titel={t('ui.e_teilnehmende', 'Teilnehmende')} icon="people">
      <Schrift art="neben" farbe="nebel">
        {t('ui.e_nur_du', 'Diese Liste siehst nur du als Gastgeber.')}
      </Schrift>
      {teilnehmer.length ? null : <Schrift>{t('ui.e_noch_niemand', 'Noch niemand.')}</Schrift>}
      {findetStatt(e) && e.belegt <= 1 && e.sicher?.checkin ? (
        <Hinweis
          art="warn"
          text={t(
            'ewz.allein',
            'Sag es ab, wenn du nicht hingehst. Sonst fragen wir dich danach, ob du gut angekommen bist.',
          )}
        />
      ) : null}
      {teilnehmer.map((einer) => (
        <Einer
          key={einer.user_id}
          einer={einer}
          laeuft={laeuft}
          antworten={(wie) => void tun(`${pfad`teilnehmer/${einer.user_id}`}/${wie}`)}
        />
      ))}
      {findetStatt(e) ? (
        <Knopf
          leise
          klein
          titel={t('ui.e_absagen', 'Event absagen')}
          disabled={laeuft}
          onPress={() => void absagen()}
        />
      ) : null}
    </Karte>
  )
}

interface EinerProps {
  einer: Teilnehmer
  laeuft: boolean
  antworten: (wie: 'annehmen' | 'ablehnen') => void
}

function Einer({ einer: { name, alter, status }, laeuft, antworten }: EinerProps) {
  const fragt = status === 'angefragt'
  const wer = [name, alter || ''].filter(Boolean).join(', ')
  return (
    <View style={stil.einer}>
      <Schrift style={stil.name}>
        {wer}
        {fragt ? ` · ${t('ui.angefragt', 'angefragt')}` : ''}
      </Schrift>
      {fragt ? (
        <View style={stil.knoepfe}>
          <Knopf
            klein
            titel={t('ui.annehmen', 'Annehmen')}
            disabled={laeuft}
            onPress={() => antworten('annehmen')}
          />
          <Knopf
            leise
            klein
            titel={t('ui.ablehnen', 'Ablehnen')}
            disabled={laeuft}
            onPress={() => antworten('ablehnen')}
          />
        </View>
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  einer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ABSTAND.s },
  name: { flexGrow: 1 },
  knoepfe: { flexDirection: 'row', gap: ABSTAND.s },
})
