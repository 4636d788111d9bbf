import { useRouter } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useAendern } from '@/shell/daten/useAendern'
import { useDaten } from '@/shell/daten/useDaten'
import { eigenerRaum } from '@/shell/eigenerRaum'
import { Chip } from '@/shell/kit/feld/Chip'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useParameter } from '@/shell/useParameter'
import type { Einladbar } from '../typen'
import { Linkkarte } from './Linkkarte'

/** Brings others into a room by its link or one by one, and friends into a group. */
export function RaumEinladen() {
  const { id = '', name = '', neu, gruppe } = useParameter<Record<'id' | 'name' | 'neu' | 'gruppe', string>>()
  const inGruppe = gruppe === '1'
  const router = useRouter()
  const satz = useDaten<Einladbar>(
    inGruppe ? pfad`/me/gratis-chat/gruppen/${id}/dazuholbar` : pfad`/me/kunden-raeume/${id}/einladbar`,
  )
  const { stand, aendern, fehler } = useAendern(satz)
  const [meldung, setMeldung] = useState('')
  const { mitglieder: n, max_mitglieder: max } = stand ?? {}

  const dazu = (wer: string) => {
    const eingeladen = (bisher: Einladbar): Einladbar => ({
      ...bisher,
      ...(bisher.mitglieder && { mitglieder: bisher.mitglieder + 1 }),
      leute: bisher.leute?.map((einer) => (einer.user_id === wer ? { ...einer, eingeladen: true } : einer)),
    })
    return aendern(async (bisher) => {
      if (inGruppe) await api(pfad`/me/gratis-chat/gruppen/${id}/mitglieder`, 'POST', { user_ids: [wer] })
      else await api(pfad`/me/kunden-raeume/${id}/einladen`, 'POST', { user_id: wer })
      return eingeladen(bisher)
    }, eingeladen)
  }

  return (
    <Seite
      titel={inGruppe ? t('gg.freunde_dazu', 'Freunde hinzufügen') : t('ui.einladen', 'Leute einladen')}
      unter={[name, max !== undefined && t('gg.platz', '{n} von {max} Personen', { n: n ?? 0, max })]
        .filter(Boolean)
        .join(' · ')}
      daten={{ ...satz, daten: stand }}
      fehler={fehler || meldung}
    >
      {({ leute = [] }) => (
        <>
          {neu && (
            <Hinweis art="ok" text={t('ui.raum_offen_ok', 'Dein Raum ist offen. Lade jetzt Leute ein.')} />
          )}
          {!inGruppe && <Linkkarte id={id} name={name} melden={setMeldung} />}
          <Karte
            titel={
              inGruppe
                ? t('gg.deine_freunde', 'Deine Freunde')
                : t('ui.aus_matches', 'Aus deinen Verbindungen und Chats')
            }
          >
            {leute.length === 0 && (
              <Schrift farbe="nebel">
                {inGruppe
                  ? t(
                      'gg.dazu_leer',
                      'Alle deine Freunde sind schon in der Gruppe — oder du hast noch keine.',
                    )
                  : t(
                      'ui.aus_matches_leer',
                      'Niemand mehr zum Einladen — alle sind schon drin oder du hast noch keine Chats.',
                    )}
              </Schrift>
            )}
            {leute.map((einer) => (
              <View key={einer.user_id} style={stil.person}>
                <Schrift numberOfLines={1} style={stil.name}>
                  {einer.name}
                </Schrift>
                <Chip
                  label={einer.name}
                  an={einer.eingeladen}
                  text={knopftext(inGruppe, einer.eingeladen)}
                  onPress={() => !einer.eingeladen && void dazu(einer.user_id)}
                />
              </View>
            ))}
          </Karte>
          <Knopf
            leise
            titel={inGruppe ? t('gg.zur_gruppe', 'Zur Gruppe') : t('ui.zum_raum', 'Zum Raum')}
            onPress={() => router.replace({ pathname: '/raum/[id]', params: { id: eigenerRaum(id) } })}
          />
        </>
      )}
    </Seite>
  )
}

function knopftext(gruppe: boolean, eingeladen: boolean): string {
  if (gruppe) return eingeladen ? t('gg.dazu_ok', 'Hinzugefügt ✓') : t('gg.dazu_knopf', 'Hinzufügen')
  return eingeladen ? t('ui.eingeladen', 'eingeladen ✓') : t('ui.einladen_kurz', 'einladen')
}

const stil = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m, minHeight: TIPP },
  name: { flex: 1 },
})
