import { lazy, Suspense, useRef, useState } from 'react'
import { type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { useTun } from '@/shell/daten/useTun'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { BIO_MAX } from '../grenzen'

// It brings the microphone along.
const Biohilfe = lazy(async () => ({ default: (await import('./Biohilfe')).Biohilfe }))

interface Props {
  text: string
  onText: (text: string) => void
  stile?: readonly string[]
  offen: boolean
  speichern: () => Promise<unknown>
  /** Why the last save failed. */
  fehler: string
  onClose: () => void
}

/** The bio in the member's own words, with Pimo's help for whoever wants it. */
export function BioBlatt({ text, onText, stile, offen, speichern, fehler, onClose }: Props) {
  const { tu, laeuft } = useTun()
  const [stil, setStil] = useState('warm')
  const rolle = useRef<ScrollViewInstance>(null)
  // Spoken words know no limit.
  const zuLang = text.length > BIO_MAX
  return (
    <Blatt
      hoch
      offen={offen}
      titel={t('profil.bio', 'Deine Bio')}
      unter={t('app.bio_unter', 'Was macht dich aus? PIMO schreibt Vorschläge oder prüft deinen Text.')}
      onClose={onClose}
      fehler={fehler}
      fuss={
        <Knopf
          titel={t('app.bio_speichern', 'Bio speichern')}
          laedt={laeuft}
          disabled={zuLang}
          onPress={() => tu(speichern)}
        />
      }
    >
      <Blattrolle ref={rolle} contentContainerStyle={aussehen.inhalt}>
        <View style={aussehen.gruppe}>
          <Eingabe
            multiline
            aria-label={t('profil.bio', 'Deine Bio')}
            placeholder={t('app.bio_platz', 'Tippen, sprechen — oder PIMO machen lassen.')}
            maxLength={BIO_MAX}
            value={text}
            onChangeText={onText}
            style={aussehen.feld}
          />
          <Schrift art="klein" farbe={zuLang ? 'rotText' : 'nebel'} style={aussehen.zahl}>
            {`${text.length} / ${BIO_MAX}`}
          </Schrift>
        </View>
        <Suspense>
          <Biohilfe
            {...{ text, onText, stile, stil }}
            onStil={setStil}
            onAntwort={(y) => rolle.current?.scrollTo({ y: y - ABSTAND.l })}
          />
        </Suspense>
      </Blattrolle>
    </Blatt>
  )
}

const aussehen = StyleSheet.create({
  inhalt: { gap: ABSTAND.l, paddingHorizontal: RAND, paddingTop: ABSTAND.s },
  gruppe: { gap: ABSTAND.s },
  feld: { minHeight: 130, textAlignVertical: 'top' },
  zahl: { textAlign: 'right' },
})
