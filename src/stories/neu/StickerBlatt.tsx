import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Erlebnis } from '@/experiences/typen'
import type { Storysticker } from '@/media/kreativ/story/typen'
import { useDaten } from '@/shell/daten/useDaten'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Chip } from '@/shell/kit/feld/Chip'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { kommMit, stickerAus } from './entwurf'

type Art = Parameters<typeof stickerAus>[0]

const LEER = { worte: '', optionen: ['', ''] }

interface Props {
  offen: boolean
  onSticker: (s: Storysticker) => void
  onZu: () => void
}

/** What the others can tap on a story. What was typed stays until it is on the picture. */
export function StickerBlatt({ offen, onSticker, onZu }: Props) {
  const [art, setArt] = useState<Art>()
  const [form, setForm] = useState(LEER)
  const neuer = art && stickerAus(art, form)

  function dazu(s: Storysticker) {
    onSticker(s)
    onZu()
  }
  function fertig() {
    if (neuer) dazu(neuer)
    setArt(undefined)
    setForm(LEER)
  }

  return (
    <Blatt
      offen={offen}
      titel={art ? artName(art) : t('ui.st_sticker', 'Sticker')}
      onClose={onZu}
      fuss={
        art ? (
          <View style={stil.knoepfe}>
            <Knopf leise titel={t('g.abbrechen', 'Abbrechen')} onPress={() => setArt(undefined)} />
            <Knopf titel={t('ui.fertig', 'Fertig')} disabled={!neuer} onPress={fertig} style={stil.fertig} />
          </View>
        ) : null
      }
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        {art ? (
          <Formular art={art} form={form} onForm={setForm} />
        ) : (
          <>
            <View style={stil.chips}>
              <Chip rolle="radio" text={`📊 ${artName('umfrage')}`} onPress={() => setArt('umfrage')} />
              <Chip rolle="radio" text={`❓ ${artName('frage')}`} onPress={() => setArt('frage')} />
              <Chip rolle="radio" text={`📍 ${artName('ort')}`} onPress={() => setArt('ort')} />
            </View>
            <KommMit onWahl={(id) => dazu(kommMit(id))} />
          </>
        )}
      </Blattrolle>
    </Blatt>
  )
}

function artName(art: Art): string {
  if (art === 'umfrage') return t('ui.st_umfrage', 'Umfrage')
  return art === 'frage' ? t('ui.st_frage', 'Frage') : t('ui.st_ort', 'Ort')
}

function platzVon(art: Art): string {
  if (art === 'ort') return t('ui.st_ort_platz', 'z. B. Rigi Kulm')
  return art === 'umfrage'
    ? t('ui.st_umfrage_platz', 'Deine Frage, z. B. Nächste Tour: Berge oder See?')
    : t('ui.st_frage_platz', 'Frag etwas, z. B. Wer kommt nächstes Mal mit?')
}

interface FormularProps {
  art: Art
  form: typeof LEER
  onForm: (neu: typeof LEER) => void
}

function Formular({ art, form, onForm }: FormularProps) {
  const { worte, optionen } = form
  return (
    <>
      <Eingabe
        autoFocus
        aria-label={artName(art)}
        placeholder={platzVon(art)}
        maxLength={art === 'ort' ? 80 : 120}
        value={worte}
        onChangeText={(neu) => onForm({ ...form, worte: neu })}
      />
      {art === 'umfrage'
        ? optionen.map((option, i) => (
            <Eingabe
              key={i}
              placeholder={t('ui.st_antwort_n', 'Antwort {n}', { n: i + 1 })}
              maxLength={40}
              value={option}
              onChangeText={(neu) => onForm({ ...form, optionen: optionen.with(i, neu) })}
            />
          ))
        : null}
      {art === 'umfrage' && optionen.length < 4 ? (
        <View style={stil.chips}>
          <Chip
            text={t('ui.st_antwort_plus', '+ Antwort')}
            onPress={() => onForm({ ...form, optionen: [...optionen, ''] })}
          />
        </View>
      ) : null}
    </>
  )
}

/** The outings to which the member can take others along: what a few have planned nobody else could open. */
function KommMit({ onWahl }: { onWahl: (erlebnis: string) => void }) {
  const { an } = useFunktionen()
  const gibtEs = an('erlebnisse')
  const { daten } = useDaten<{ erlebnisse?: Erlebnis[] }>(gibtEs ? '/me/erlebnisse' : null)
  if (!gibtEs) return null
  const meine = (daten?.erlebnisse ?? []).filter(
    ({ ich, vorbei, status, privat, kunden_raum }) =>
      (ich === 'host' || ich === 'dabei') && !vorbei && status !== 'abgesagt' && (!privat || kunden_raum),
  )
  return (
    <>
      <Schrift staerke={700}>{t('ui.st_komm_mit_zu', '«Komm mit» zu einem Event')}</Schrift>
      {meine.length ? (
        <View style={stil.chips}>
          {meine.map(({ id, titel }) => (
            <Chip key={id} text={`🚶 ${titel}`} onPress={() => onWahl(id)} />
          ))}
        </View>
      ) : (
        <Schrift art="neben" farbe="nebel">
          {t('ui.st_komm_mit_leer', 'Geht zu einem Event, bei dem du dabei bist oder Gastgeber.')}
        </Schrift>
      )}
    </>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  knoepfe: { flexDirection: 'row', gap: ABSTAND.s },
  fertig: { flex: 1 },
})
