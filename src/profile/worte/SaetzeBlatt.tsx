import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Chip } from '@/shell/kit/feld/Chip'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Rollreihe } from '@/shell/kit/Rollreihe'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { SATZ_MAX } from '../grenzen'
import type { Profilsatz } from '../typen'
import { anfaenge, anfangText, fertige, ohneAnfang, plaetze } from './saetze'

interface Props {
  prompts?: Profilsatz[]
  offen: boolean
  /** Answers whether they are saved. */
  speichern: (prompts: Profilsatz[]) => Promise<boolean>
  /** Why the last save failed. */
  fehler: string
  onClose: () => void
}

/** Three sentences whose beginning is given. */
export function SaetzeBlatt({ prompts, offen, speichern, fehler, onClose }: Props) {
  const [saetze, setSaetze] = useState(() => plaetze(prompts))
  const [gemahnt, setGemahnt] = useState(false)
  const [laeuft, setLaeuft] = useState(false)

  const aendern = (i: number, neu: Partial<Profilsatz>) =>
    setSaetze((bisher) => bisher.map((satz, n) => (n === i ? { ...satz, ...neu } : satz)))

  async function fertig() {
    setGemahnt(true)
    if (laeuft || saetze.some(ohneAnfang)) return
    setLaeuft(true)
    const gespeichert = await speichern(fertige(saetze))
    setLaeuft(false)
    if (gespeichert) onClose()
  }

  return (
    <Blatt
      hoch
      offen={offen}
      titel={t('profil.prompts_titel', 'Drei Sätze über dich')}
      unter={t(
        'profil.prompts_text',
        'Satzanfang wählen, mit deinen Worten fertig schreiben — kurz, konkret, so wie du redest.',
      )}
      onClose={onClose}
      fehler={fehler}
      fuss={<Knopf titel={t('g.speichern', 'Speichern')} laedt={laeuft} onPress={fertig} />}
    >
      <Blattrolle contentContainerStyle={stil.inhalt}>
        {saetze.map((satz, i) => (
          <View key={i} style={stil.satz}>
            <Rollreihe keyboardShouldPersistTaps="handled" contentContainerStyle={stil.anfaenge}>
              {anfaenge(prompts?.[i]?.k).map((k) => (
                <Chip
                  key={k}
                  text={anfangText(k)}
                  an={k === satz.k}
                  onPress={() => aendern(i, { k: k === satz.k ? '' : k })}
                />
              ))}
            </Rollreihe>
            <View style={stil.rand}>
              <Eingabe
                // To be read whole; it is still one sentence.
                multiline
                submitBehavior="blurAndSubmit"
                aria-label={satz.k ? anfangText(satz.k) : t('profil.p_satz', 'Satz {n}', { n: i + 1 })}
                placeholder={t('profil.p_platz', '… deine Antwort in einem Satz')}
                maxLength={SATZ_MAX}
                value={satz.t}
                onChangeText={(text) => aendern(i, { t: text.replaceAll('\n', ' ') })}
              />
              {gemahnt && ohneAnfang(satz) && (
                <Hinweis
                  art="warn"
                  text={t('profil.p_ohne_anfang', 'Wähle dazu einen Satzanfang, sonst fehlt der Anfang.')}
                />
              )}
            </View>
          </View>
        ))}
      </Blattrolle>
    </Blatt>
  )
}

const stil = StyleSheet.create({
  inhalt: { gap: ABSTAND.xl, paddingTop: ABSTAND.s },
  satz: { gap: ABSTAND.m },
  anfaenge: { gap: ABSTAND.s, paddingHorizontal: RAND },
  rand: { gap: ABSTAND.s, paddingHorizontal: RAND },
})
