import { useRef, useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { useTun } from '@/shell/daten/useTun'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND } from '@/shell/masse'
import { name } from '@/shell/optionsname'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useMikrofon } from '@/shell/ton/useMikrofon'
import { einwilligen } from '../einwilligen'
import type { BioBefund, BioVorschlaege } from '../typen'
import { Biobefund } from './Biobefund'

interface Props {
  text: string
  onText: (text: string) => void
  stile?: readonly string[]
  stil: string
  onStil: (stil: string) => void
  /** Hears where Pimo's answer stands. */
  onAntwort: (y: number) => void
}

const STILE = ['warm', 'humorvoll', 'direkt', 'kurz']

/** Pimo writes a bio, takes down a spoken one, or says how the member's own reads. */
export function Biohilfe({ text, onText, stile = STILE, stil, onStil, onAntwort }: Props) {
  const { tu, laeuft, fehler } = useTun()
  const [vorschlaege, setVorschlaege] = useState<string[]>([])
  const [befund, setBefund] = useState<BioBefund>()
  // An answer is led to once: it moves again with each line that the member writes above it.
  const neu = useRef(false)

  const vorschlagen = () =>
    tu(async () => {
      await einwilligen('ki')
      const { varianten = [] } = await api<BioVorschlaege>('/me/pimo/bio/vorschlaege', 'POST', { stil })
      neu.current = true
      setVorschlaege(varianten.map((eine) => eine.text))
      setBefund(undefined)
    })

  const pruefen = () =>
    tu(async () => {
      await einwilligen('ki')
      const gelesen = await api<BioBefund>('/me/pimo/bio/check', 'POST', { text })
      neu.current = true
      setBefund(gelesen)
      setVorschlaege([])
    })

  const mikrofon = useMikrofon()
  // What is typed while the spoken words are on their way stays too.
  const jetzt = useRef(text)
  jetzt.current = text

  const sprechen = () =>
    tu(async () => {
      if (!mikrofon.laeuft) {
        await einwilligen('ki')
        return await mikrofon.starten()
      }
      const gesagt = await mikrofon.stoppen()
      onText([jetzt.current, gesagt].filter(Boolean).join(' '))
    })

  function zeigen({ nativeEvent }: LayoutChangeEvent) {
    if (neu.current) onAntwort(nativeEvent.layout.y)
    neu.current = false
  }

  async function uebernehmen(vorschlag: string) {
    const frage = t('profil.bio_ersetzen', 'Deinen Text durch den Vorschlag ersetzen?')
    if (text.trim() && !(await bestaetigen(frage, t('profil.uebernehmen', 'Übernehmen')))) return
    onText(vorschlag)
    setVorschlaege([])
  }

  return (
    <>
      <Chipwahl werte={stile.map((einer) => [einer, name(einer)])} wert={stil} onWahl={onStil} />
      <View style={aussehen.reihe}>
        <Knopf
          klein
          leise
          icon="sparkles"
          titel={t('profil.bio_vorschlaege', '3 Vorschläge von PIMO')}
          laedt={laeuft}
          onPress={vorschlagen}
        />
        <Knopf
          klein
          leise
          titel={t('app.pruefen', 'Prüfen')}
          disabled={laeuft || !text.trim()}
          onPress={pruefen}
        />
        <Knopf
          klein
          leise
          icon={mikrofon.laeuft ? 'stop' : 'mic'}
          titel={mikrofon.laeuft ? t('app.stopp', 'Stopp') : t('app.sprechen', 'Sprechen')}
          disabled={laeuft}
          onPress={sprechen}
        />
      </View>
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {vorschlaege.length || befund ? (
        <View onLayout={zeigen} style={aussehen.antwort}>
          {vorschlaege.map((vorschlag) => (
            <Tippflaeche
              key={vorschlag}
              role="button"
              onPress={() => uebernehmen(vorschlag)}
              style={({ pressed }) => [
                aussehen.vorschlag,
                { borderColor: F.linie, backgroundColor: pressed ? F.pflaumeHell : F.nacht },
              ]}
            >
              <Schrift art="neben">{vorschlag}</Schrift>
              <Schrift art="neben" staerke={700} farbe="korallText">
                {t('profil.uebernehmen', 'Übernehmen')}
              </Schrift>
            </Tippflaeche>
          ))}
          {befund && <Biobefund befund={befund} />}
        </View>
      ) : null}
    </>
  )
}

const aussehen = StyleSheet.create({
  antwort: { gap: ABSTAND.l },
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  vorschlag: { gap: ABSTAND.s, padding: ABSTAND.l, borderWidth: 1, borderRadius: R.mittel },
})
