import { Image } from 'expo-image'
import { StyleSheet, View } from 'react-native'
import { adresse } from '@/shell/daten/adresse'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { amTag } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { GOLD } from './gruppen'
import { kriteriumText, prozent } from './kriterium'
import type { IncentiveDaten, Kriterium } from './typen'

interface Props {
  i: IncentiveDaten
  onGeaendert: () => Promise<unknown>
}

/** A reward, what it takes, and the place in it for who has met all that. */
export function Incentive({ i, onGeaendert }: Props) {
  const { tu, laeuft, fehler } = useTun()
  const anmelden = (dabei: boolean) =>
    void tu(async () => {
      try {
        await api(pfad`/promoter/incentives/${i.id}/dabei`, dabei ? 'POST' : 'DELETE')
      } finally {
        // Also after a refusal: somebody else may have got the last place.
        await onGeaendert()
      }
    })
  return (
    <Karte titel={i.titel} icon="trophy-outline" style={i.qualifiziert && { borderColor: GOLD }}>
      {i.bild ? <Image source={adresse(i.bild)} alt="" contentFit="cover" style={stil.bild} /> : null}
      {i.qualifiziert ? <Schrift staerke={700}>{`✓ ${t('ic.qualifiziert', 'Qualifiziert')}`}</Schrift> : null}
      {i.text ? <Schrift art="neben">{i.text}</Schrift> : null}
      <Schrift art="neben" farbe="nebel">
        {eckdaten(i)}
      </Schrift>
      <Schrift staerke={700}>{t('ic.muss', 'Was du erfüllen musst')}</Schrift>
      {i.kriterien.map((eines) => (
        <KriteriumBalken key={eines.text} k={eines} i={i} />
      ))}
      {i.plaetze === undefined ? null : (
        <Schrift art="neben">
          {i.frei
            ? t('ic.plaetze', '{frei} von {plaetze} Plätzen frei', { frei: i.frei, plaetze: i.plaetze })
            : t('ic.ausgebucht', 'Alle Plätze vergeben')}
        </Schrift>
      )}
      {i.status === 'geschlossen' ? (
        <Schrift farbe="nebel">{t('ic.geschlossen', 'Abgeschlossen')}</Schrift>
      ) : i.dabei ? (
        <View style={stil.dabei}>
          <Schrift staerke={700}>{t('ic.dabei_ok', 'Du bist angemeldet ✓')}</Schrift>
          <Knopf
            klein
            leise
            titel={t('ic.abmelden', 'Abmelden')}
            laedt={laeuft}
            onPress={() => anmelden(false)}
          />
        </View>
      ) : i.qualifiziert && i.anmeldung_offen && i.frei !== 0 ? (
        <Knopf titel={t('ic.dabei', 'Ich bin dabei')} laedt={laeuft} onPress={() => anmelden(true)} />
      ) : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      <Schrift art="klein" farbe="nebel">
        {t(
          'ic.recht',
          'Hinweis: Ein Incentive ist kein Einkommensversprechen. Es gelten die hier genannten Bedingungen; gezählt wird nur, was im Zeitraum gemessen ist (stornierte Zahlungen zählen nicht). Sachleistungen können in der Schweiz als geldwerter Vorteil steuerpflichtig sein — kläre das bei Bedarf mit deiner Steuerberatung.',
        )}
      </Schrift>
    </Karte>
  )
}

function eckdaten({ event_von, event_bis, ort, quali_von, quali_bis }: IncentiveDaten): string {
  const am = (tag: string) => amTag(tag, {})
  const datum = event_bis && event_bis !== event_von ? `${am(event_von)} – ${am(event_bis)}` : am(event_von)
  return [
    t('ic.wann', 'Wann: {datum}', { datum }),
    ort && t('ic.wo', 'Wo: {ort}', { ort }),
    t('ic.quali', 'Qualifikation: {von} – {bis}', { von: am(quali_von), bis: am(quali_bis) }),
  ]
    .filter(Boolean)
    .join('\n')
}

function KriteriumBalken({ k, i }: { k: Kriterium; i: IncentiveDaten }) {
  return (
    <View style={stil.kriterium}>
      <Schrift art="neben">{k.text}</Schrift>
      <View
        role="progressbar"
        aria-label={k.text}
        aria-valuemin={0}
        aria-valuemax={k.soll}
        aria-valuenow={Math.min(k.ist, k.soll)}
        style={[stil.bahn, { backgroundColor: F.linie }]}
      >
        <View
          style={[stil.voll, { width: `${prozent(k)}%`, backgroundColor: k.erfuellt ? GOLD : F.korall }]}
        />
      </View>
      <Schrift art="klein" farbe={k.erfuellt ? 'minze' : 'nebel'}>
        {kriteriumText(k, i)}
      </Schrift>
    </View>
  )
}

const stil = StyleSheet.create({
  bild: { width: '100%', height: 160, borderRadius: R.mittel },
  kriterium: { gap: ABSTAND.xs },
  bahn: { height: 10, borderRadius: R.pille, overflow: 'hidden' },
  voll: { height: '100%', borderRadius: R.pille },
  dabei: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ABSTAND.m },
})
