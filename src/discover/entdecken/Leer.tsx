import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useAendern } from '@/shell/daten/useAendern'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Icon } from '@/shell/kit/Icon'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Fehler } from '@/shell/kit/seite/Fehler'
import { Umrisse } from '@/shell/kit/seite/Umrisse'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { useKonto } from '@/shell/konto/KontoProvider'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGehen } from '@/shell/useGehen'
import type { HeuteWahl } from '../typen'
import { leerTitel } from './leerTitel'
import { heuteLesen, useHeute } from './useHeute'
import type { Stapel } from './useStapel'
import type { useWeiter } from './useWeiter'

interface Props {
  stapel: Stapel
  /** More people are still to come. */
  weiter: ReturnType<typeof useWeiter>
  onRaum: () => void
  onMischen: () => void
}

/** When everybody here has been answered: the ways on. */
export function Leer({ stapel, weiter, onRaum, onMischen }: Props) {
  const { modus, raum, wechseln, seite } = stapel
  const titel = leerTitel({ ...stapel, seite: seite.daten })
  if (weiter.fehler) return <Fehler text={weiter.fehler} nochmal={weiter.laden} />
  if (!seite.daten || weiter.kommt) return <Umrisse art="bild" />
  const stunde = seite.daten.takt_stunde
  if (!titel) return <Nacht stunde={stunde} onMischen={onMischen} />

  const wahl = [
    {
      zeichen: '🌍',
      titel: t('wm.alle', 'Alle, die passen'),
      text: t('wm.alle_t', 'Alle, die zu dir passen — die beste Passung zuerst, ohne Ende.'),
      an: modus === 'alle' && !raum,
      tun: () => wechseln('alle'),
    },
    {
      zeichen: '⬡',
      titel: t('wm.raum', 'Nur aus einem Raum'),
      text: t('wm.raum_t', 'Nur Leute aus einem deiner Räume — mit dem, was ihr dort teilt.'),
      an: raum !== '',
      tun: onRaum,
    },
    {
      zeichen: '↺',
      titel: t('wm.zweiter', 'Auf den 2. Blick'),
      text: t(
        'wm.zweiter_t',
        'Wer vor über 30 Tagen ein Nein bekam und sich seither verändert hat — oder dich inzwischen mag.',
      ),
      an: modus === 'zweiter',
      tun: () => wechseln('zweiter'),
    },
  ]
  return (
    <View style={stil.raum}>
      <Karte titel={titel}>
        {modus === 'vorschlaege' && !raum && seite.daten.heute?.ausgeblendet ? (
          <AlleZeigen onGeaendert={seite.neuLaden} />
        ) : null}
        {wahl.map(({ zeichen, titel, text, an, tun }) => (
          <Tippflaeche
            key={zeichen}
            role="button"
            onPress={tun}
            style={[stil.zeile, { borderColor: an ? F.korall : F.linie }]}
          >
            <Schrift art="blatt" style={stil.zeichen}>
              {zeichen}
            </Schrift>
            <View style={stil.worte}>
              <Schrift staerke={700}>{titel}</Schrift>
              <Schrift art="klein" farbe="nebel">
                {text}
              </Schrift>
            </View>
          </Tippflaeche>
        ))}
        <Schrift art="neben" farbe="nebel">
          {t('wm.takt', 'Um {h}:00 kommen deine neuen Vorschläge.', { h: stunde ?? 19 })}
        </Schrift>
      </Karte>
    </View>
  )
}

/** Ends what the member feels like today. */
function AlleZeigen({ onGeaendert }: { onGeaendert: () => void }) {
  const { aendern, fehler } = useAendern(useHeute())
  const alles = () => api<HeuteWahl>('/me/heute', 'PUT', { wahl: [] }).then(heuteLesen)
  return (
    <>
      <Knopf
        klein
        titel={t('wm.heute_alle', 'Alle zeigen')}
        onPress={async () => {
          if (await aendern(alles)) onGeaendert()
        }}
      />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </>
  )
}

function Nacht({ stunde, onMischen }: { stunde?: number; onMischen: () => void }) {
  const { me } = useKonto()
  const gehen = useGehen()
  return (
    <View style={stil.raum}>
      <Karte style={stil.nacht}>
        <Icon name="moon" size={34} color={F.violettText} />
        <Schrift art="blatt">{t('ent.leer', 'Das war’s für heute.')}</Schrift>
        {stunde !== undefined && (
          <>
            <Schrift art="neben" farbe="nebel" style={stil.mitte}>
              {t(
                'ent.leer_takt',
                'Heute Abend um {h}:00 gibt es bis zu 15 neue — nach Passung ausgewählt. Oder du weitest den Umkreis, oder du reist.',
                { h: stunde },
              )}
            </Schrift>
            <Knopf
              klein
              titel={t('ent.umkreis_erweitern', 'Umkreis erweitern')}
              onPress={() => gehen({ pathname: '/(tabs)/profil', params: { zu: 'standort' } })}
            />
          </>
        )}
        <Schrift art="neben" farbe="nebel" style={stil.mitte}>
          {t('app.leer_text', 'Morgen gibt es neue Vorschläge — bis zu 15, nach Passung ausgewählt.')}
        </Schrift>
        {me?.is_test && (
          <Knopf klein leise titel={t('app.test_mischen', 'Testkonto: neu mischen')} onPress={onMischen} />
        )}
      </Karte>
    </View>
  )
}

const stil = StyleSheet.create({
  raum: { flexGrow: 1, justifyContent: 'center', paddingVertical: ABSTAND.s },
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.m,
    padding: ABSTAND.m,
    borderWidth: 1.5,
    borderRadius: 16,
  },
  zeichen: { minWidth: 32, textAlign: 'center' },
  worte: { flex: 1, gap: 2 },
  nacht: { alignItems: 'center' },
  mitte: { textAlign: 'center' },
})
