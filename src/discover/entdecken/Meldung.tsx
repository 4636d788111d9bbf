import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { vorschauText } from '../antworten/useWischen'

interface Props {
  /** How the latest thing that the member did has ended. */
  meldung?: { text: string; art: 'fehler' | 'ok' }
  /** Why the member can't answer anybody yet. */
  vorschau?: string
}

/** On a lower window the reason for a selfie folds: a heart tells it too. */
const HOCH = 740

/** What the member should read before any card. */
export function Meldung({ meldung, vorschau }: Props) {
  const gehen = useGehen()
  const hoch = useWindowDimensions().height >= HOCH
  const [warum, setWarum] = useState(hoch)
  const selfie = vorschau === 'selfie'
  const hinweis = meldung ?? (vorschau && (warum || !selfie) ? { text: vorschauText(vorschau) } : undefined)
  return (
    <Platz>
      {hinweis || selfie ? (
        <View style={stil.rand}>
          {hinweis && <Hinweis {...hinweis} />}
          {selfie && (
            <View style={stil.zeile}>
              <Knopf
                klein
                titel={t('ent.vorschau_selfie', 'Selfie machen')}
                onPress={() => gehen({ pathname: '/(tabs)/profil', params: { zu: 'verifikation' } })}
                style={stil.knopf}
              />
              {!hinweis && (
                <Rundknopf
                  icon="information-circle"
                  label={t('ent.vorschau_warum', 'Warum ein Selfie?')}
                  onPress={() => setWarum(true)}
                />
              )}
            </View>
          )}
        </View>
      ) : null}
    </Platz>
  )
}

const stil = StyleSheet.create({
  rand: { marginHorizontal: RAND, gap: ABSTAND.s },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.s },
  knopf: { flex: 1 },
})
