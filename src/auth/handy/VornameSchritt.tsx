import { useState } from 'react'
import { NAME_MAX } from '@/shell/grenzen'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { Titel } from '@/shell/kit/seite/Titel'
import { t } from '@/shell/texte'
import { NummerAendern } from './NummerAendern'

interface Props {
  fehler: string
  laeuft: boolean
  bestaetigen: (vorname: string) => void
  /** The account is somebody else's, who had this number before. */
  fremd: () => void
  zurueck: () => void
}

/** Asks whose the account is that this number had long ago: the number may have been given to somebody else since. */
export function VornameSchritt({ fehler, laeuft, bestaetigen, fremd, zurueck }: Props) {
  const [vorname, setVorname] = useState('')
  const fertig = vorname.trim() !== ''
  return (
    <>
      <Titel
        text={t('hy.frueher', 'Warst du schon bei VELUN?')}
        unter={t(
          'hy.frueher_t',
          'Zu dieser Nummer gibt es ein Konto, das lange nicht benutzt wurde. Ist es deines, sag uns den Vornamen, der dort steht.',
        )}
      />
      <Eingabe
        label={t('app.vorname', 'Vorname')}
        value={vorname}
        onChangeText={setVorname}
        onSubmitEditing={() => fertig && bestaetigen(vorname)}
        maxLength={NAME_MAX}
        autoCapitalize="words"
        autoComplete="given-name"
        autoFocus
      />
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      <Knopf
        titel={t('hy.frueher_ja', 'Das ist mein Konto')}
        onPress={() => bestaetigen(vorname)}
        laedt={laeuft}
        disabled={!fertig}
      />
      <Knopf leise titel={t('hy.frueher_nein', 'Nein, ich bin neu hier')} onPress={fremd} disabled={laeuft} />
      <NummerAendern onPress={zurueck} disabled={laeuft} />
    </>
  )
}
