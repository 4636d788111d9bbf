import { View } from 'react-native'
import { useDaten } from '@/shell/daten/useDaten'
import { useTun } from '@/shell/daten/useTun'
import { Rund } from '@/shell/kit/bild/Rund'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import type { TeilbareKontakte } from '../typen'
import { Auswahl } from './Auswahl'
import type { SeiteProps } from './seite'

/** Passes on a friend who can be found by their name. */
export function KontaktSeite({ senden, onZu }: SeiteProps) {
  const { daten, fehler: ladefehler } = useDaten<TeilbareKontakte>('/me/chat-kontakte')
  const { tu, laeuft, fehler } = useTun()
  return (
    <Auswahl
      text={t(
        'cb.kontakt_text',
        'Nur Freunde, die über ihren @Namen auffindbar sind. Telefonnummern werden nie geteilt.',
      )}
      eintraege={daten && (daten.kontakte ?? [])}
      leer={t(
        'cb.kontakt_leer',
        'Keine Freunde zum Teilen — vielleicht hat noch niemand «Auffindbar über @Name» an.',
      )}
      fehler={fehler || ladefehler}
      laeuft={laeuft}
      zeile={({ user_id, name, benutzername }) => ({
        id: user_id,
        inhalt: (
          <>
            <Rund name={name} uid={user_id} groesse={40} />
            <View>
              <Schrift staerke={700}>{name}</Schrift>
              <Schrift art="neben" farbe="nebel">
                @{benutzername}
              </Schrift>
            </View>
          </>
        ),
      })}
      onWahl={({ user_id }) =>
        tu(async () => {
          await senden({ art: 'kontakt', user_id })
          onZu()
        })
      }
    />
  )
}
