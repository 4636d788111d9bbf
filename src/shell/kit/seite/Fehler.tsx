import { View } from 'react-native'
import { useTun } from '../../daten/useTun'
import { ABSTAND } from '../../masse'
import { t } from '../../texte'
import { Hinweis } from '../Hinweis'
import { Knopf } from '../Knopf'

interface Props {
  text: string
  /** Tries again what has failed. */
  nochmal?: () => Promise<unknown>
}

/** What went wrong, and the way out of it. */
export function Fehler({ text, nochmal }: Props) {
  const { tu, laeuft } = useTun()
  return (
    <View style={{ gap: ABSTAND.s }}>
      <Hinweis art="fehler" text={text} />
      {nochmal ? (
        <Knopf
          klein
          leise
          icon="refresh"
          titel={t('g.nochmal', 'Erneut versuchen')}
          laedt={laeuft}
          onPress={() => tu(nochmal)}
          style={{ alignSelf: 'flex-start' }}
        />
      ) : null}
    </View>
  )
}
