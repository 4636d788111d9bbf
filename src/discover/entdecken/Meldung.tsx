import { StyleSheet, View } from 'react-native'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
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

/** What the member should read before any card. */
export function Meldung({ meldung, vorschau }: Props) {
  const gehen = useGehen()
  const hinweis = meldung ?? (vorschau ? { text: vorschauText(vorschau) } : undefined)
  return (
    <Platz>
      {hinweis ? (
        <View style={stil.rand}>
          <Hinweis {...hinweis} />
          {vorschau === 'selfie' && (
            <Knopf
              klein
              titel={t('ent.vorschau_selfie', 'Selfie machen')}
              onPress={() => gehen('/(tabs)/profil')}
            />
          )}
        </View>
      ) : null}
    </Platz>
  )
}

const stil = StyleSheet.create({ rand: { marginHorizontal: RAND, gap: ABSTAND.s } })
