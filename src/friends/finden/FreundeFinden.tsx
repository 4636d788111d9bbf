import { useRouter } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { NACH_CODE } from '@/promoter/einstieg/ziele'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Seite } from '@/shell/kit/seite/Seite'
import { zurueckOder } from '@/shell/kit/seite/zurueckOder'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { hinzufuegbar } from './anfragenDank'
import { SnapchatKarte } from './einladen/SnapchatKarte'
import { StatusKarte } from './einladen/StatusKarte'
import { useEinladen } from './einladen/useEinladen'
import { useReihe } from './einladen/useReihe'
import { WeitereKarte } from './einladen/WeitereKarte'
import { fehlerVon, Meldungen } from './Meldungen'
import { Suchen } from './Suchen'
import { TrefferZeile } from './TrefferZeile'
import { useFinden } from './useFinden'

/** Who of the phone book is here, and every way to invite the others. */
export function FreundeFinden() {
  const router = useRouter()
  const finden = useFinden()
  const wege = useEinladen()
  const reihe = useReihe(wege.einladen)
  const { satz, treffer, andere, laeuft, sucht, hinzufuegen, widerrufen } = finden
  const neue = treffer?.filter(hinzufuegbar) ?? []
  // Nothing of it is stored: with new colours the phone book would have to be read anew.
  useLaeuft(treffer !== undefined)

  return (
    <Seite
      titel={t('kf.kopf', 'Freunde finden')}
      zurueck={NACH_CODE}
      kopf={<Meldungen finden={finden} wege={wege} />}
      fehler={fehlerVon({ finden, wege })}
    >
      <Karte titel={t('kf.titel', 'Finde deine Freunde auf VELUN')} icon="people">
        {treffer ? null : (
          <Schrift>
            {t(
              'kf.satz',
              'Sieh mit einem Tipp, wer aus deinen Kontakten schon auf VELUN ist — und lade die anderen per WhatsApp oder SMS ein.',
            )}
          </Schrift>
        )}
        <Suchen finden={finden} />
        <Knopf
          leise
          icon="paper-plane"
          titel={t('fs.einladen', 'Einladen')}
          laedt={wege.wege.laedt}
          disabled={!wege.wege.daten}
          onPress={() => void wege.teilen()}
        />
        <Schrift art="klein" farbe="nebel">
          {t(
            'kf.wa_hinweis',
            'WhatsApp und Snapchat geben keine Kontaktlisten heraus — deine WhatsApp-Kontakte sind die Kontakte deines Handys.',
          )}
        </Schrift>
      </Karte>
      {treffer ? (
        <Karte titel={`${t('kf.schon', 'Schon auf VELUN')} · ${treffer.length}`}>
          {treffer.length ? null : <NochNiemand />}
          {neue.length > 1 ? (
            <Knopf
              klein
              titel={`${t('kf.alle', 'Alle hinzufügen')} (${neue.length})`}
              disabled={laeuft || sucht}
              onPress={() => hinzufuegen(neue.map(({ user_id }) => user_id))}
            />
          ) : null}
          <View style={stil.leute}>
            {treffer.map((wer) => (
              <TrefferZeile key={wer.user_id} wer={wer} finden={finden} />
            ))}
          </View>
        </Karte>
      ) : null}
      {andere.length ? (
        <WeitereKarte
          key={finden.gefundenIn}
          leute={andere}
          wege={wege}
          reihe={reihe}
          leise={neue.length > 1}
        />
      ) : null}
      <StatusKarte wege={wege} />
      <SnapchatKarte wege={wege} />
      {satz.daten?.kontakte_einwilligung ? (
        <Textknopf
          mittig
          titel={t('fs.k_widerrufen', 'Zustimmung zum Kontakt-Abgleich widerrufen')}
          onPress={() => {
            reihe.stoppen()
            void widerrufen()
          }}
        />
      ) : null}
      <Knopf leise titel={t('kf.fertig', 'Fertig')} onPress={() => zurueckOder(router, NACH_CODE)} />
    </Seite>
  )
}

export const NochNiemand = () => (
  <Schrift art="neben" farbe="nebel">
    {t(
      'kf.schon_leer',
      'Noch niemand aus deinen Kontakten — oder sie haben das Finden über die Nummer nicht eingeschaltet. Lade sie unten ein.',
    )}
  </Schrift>
)

const stil = StyleSheet.create({ leute: { gap: ABSTAND.xl } })
