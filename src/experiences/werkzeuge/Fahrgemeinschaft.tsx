import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Chip } from '@/shell/kit/feld/Chip'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { laeuft as nochOffen } from '../erlebnis/regeln'
import { ABFAHRT_MAX, FAHRT_PLAETZE_MAX } from '../grenzen'
import type { Erlebnis, Fahrt } from '../typen'
import { betrag, betragLesen } from './betrag'
import { Zaehler } from './Zaehler'

interface Props {
  e: Erlebnis
  fahrten: readonly Fahrt[]
  onNeu: () => Promise<unknown>
}

/** Who drives, and who looks for a seat. */
export function Fahrgemeinschaft({ e, fahrten, onNeu }: Props) {
  const { tu, laeuft, fehler, setFehler } = useTun()
  const weg = pfad`/me/erlebnisse/${e.id}/mitfahrt`
  const entfernen = () =>
    void tu(async () => {
      await api(weg, 'DELETE')
      await onNeu()
    })
  const eintragen = (fahrt: Omit<Fahrt, 'name' | 'ich'>) =>
    tu(async () => {
      const { im_chat } = await api<{ im_chat: boolean }>(weg, 'PUT', fahrt)
      await onNeu()
      return im_chat
    }).then((im_chat) => {
      if (im_chat === false) {
        setFehler(
          t('ewz.nicht_im_chat', 'Eingetragen — die Zeile im Event-Chat ging heute nicht mehr (Tageslimit).'),
        )
      }
      return im_chat !== undefined
    })

  return (
    <>
      <Schrift role="heading" aria-level={3} staerke={700}>
        🚗 {t('ewz.mitfahrt', 'Fahrgemeinschaft')}
      </Schrift>
      {fahrten.length ? null : (
        <Schrift farbe="nebel">
          {t('ewz.mitfahrt_leer', 'Noch niemand. Wer fährt, wer sucht eine Mitfahrt?')}
        </Schrift>
      )}
      {fahrten.map((fahrt, i) => (
        // Names are no keys: two of them may be called the same.
        <View key={i} style={stil.fahrt}>
          <Schrift style={stil.worte}>{fahrtText(fahrt)}</Schrift>
          {fahrt.ich && nochOffen(e) ? (
            <Chip text={t('ewz.mitfahrt_weg', 'Entfernen')} onPress={entfernen} />
          ) : null}
        </View>
      ))}
      {e.mitfahrt_moeglich ? <Neu ohneKosten={e.geschuetzt} laeuft={laeuft} eintragen={eintragen} /> : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
    </>
  )
}

/** "🚗 Mia fährt ab Luzern — 2 Plätze frei · CHF 5 pro Person" */
function fahrtText({ art, abfahrt: ab, plaetze: n, kosten_betrag, waehrung, ...wer }: Fahrt): string {
  const name = wer.anon_key ? t(`anon.${wer.anon_key}`, wer.name) : wer.name
  const worte =
    art === 'biete'
      ? `🚗 ${t('ewz.biete', '{name} fährt ab {ab} — {n} Plätze frei', { name, ab, n })}`
      : `🙋 ${t('ewz.suche', '{name} sucht eine Mitfahrt ab {ab} ({n})', { name, ab, n })}`
  if (typeof kosten_betrag !== 'number') return worte
  return `${worte} · ${t('ewz.pro_person', '{betrag} pro Person', { betrag: betrag(kosten_betrag, waehrung) })}`
}

interface NeuProps {
  ohneKosten: boolean
  laeuft: boolean
  /** Answers whether it is entered. */
  eintragen: (fahrt: Omit<Fahrt, 'name' | 'ich'>) => Promise<boolean>
}

function Neu({ ohneKosten, laeuft, eintragen }: NeuProps) {
  const [art, setArt] = useState<Fahrt['art']>()
  const [ab, setAb] = useState('')
  const [plaetze, setPlaetze] = useState(1)
  const [kosten, setKosten] = useState('')
  const abfahrt = ab.trim()
  const senden = async () => {
    if (art && (await eintragen({ art, abfahrt, plaetze, kosten_betrag: betragLesen(kosten) }))) setAb('')
  }
  return (
    <>
      <Chipwahl
        name={t('ewz.mitfahrt', 'Fahrgemeinschaft')}
        werte={[
          ['biete', `🚗 ${t('ewz.ich_fahre', 'Ich fahre')}`],
          ['suche', `🙋 ${t('ewz.ich_suche', 'Ich suche eine Mitfahrt')}`],
        ]}
        wert={art}
        onWahl={setArt}
      />
      {art ? (
        <>
          <Eingabe
            placeholder={t('ewz.abfahrt', 'Ab wo? Nur grob, z. B. Luzern Bahnhof')}
            maxLength={ABFAHRT_MAX}
            value={ab}
            onChangeText={setAb}
          />
          <Zaehler
            label={t('ewz.mitfahrt_plaetze', 'Plätze / Personen')}
            wert={plaetze}
            setzen={setPlaetze}
            min={1}
            max={FAHRT_PLAETZE_MAX}
          />
          {ohneKosten ? null : (
            <Eingabe
              placeholder={t('ewz.mitfahrt_kosten', 'Kosten/Person (Info)')}
              keyboardType="decimal-pad"
              maxLength={8}
              value={kosten}
              onChangeText={setKosten}
            />
          )}
          <Knopf
            klein
            titel={t('ewz.eintragen', 'Eintragen')}
            disabled={abfahrt.length < 2}
            laedt={laeuft}
            onPress={() => void senden()}
          />
          <Schrift art="klein" farbe="nebel">
            {t(
              'ewz.mitfahrt_hinweis',
              'Sehen nur der Gastgeber und wer dabei ist. Der Eintrag erscheint im Event-Chat — dort sprecht ihr euch ab.',
            )}
          </Schrift>
        </>
      ) : null}
    </>
  )
}

const stil = StyleSheet.create({
  fahrt: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  worte: { flex: 1 },
})
