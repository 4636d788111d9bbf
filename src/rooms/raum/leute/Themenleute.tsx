import { StyleSheet, View } from 'react-native'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Zwischentitel } from '@/shell/kit/Zwischentitel'
import { RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import type { Raumchat } from '../../typen'
import { gezeigte } from './gezeigte'
import { Personenzeile } from './Personenzeile'

/** Whom a member meets in a topic: in its deck and nearby, and who writes in its chat with their profile. */
export function Themenleute({ raum }: { raum: string }) {
  const gehen = useGehen()
  const { daten } = useDaten<Raumchat>(pfad`/me/raumchats/${raum}?ungesehen=1`)
  const leute = gezeigte(daten?.nachrichten ?? [])
  return (
    <>
      <Karte titel={t('ui.hier_wischen', 'Hier wischen')} icon="heart">
        <Schrift art="neben" farbe="nebel">
          {t(
            'ui.hier_wischen_t',
            'Dein Stapel nur mit Leuten aus diesem Raum. Wer den Raum nicht hat, sieht nicht, dass du drin bist.',
          )}
        </Schrift>
        <Knopf
          klein
          titel={t('ui.stapel_raum', 'Stapel für diesen Raum')}
          onPress={() => gehen({ pathname: '/(tabs)/entdecken', params: { raum } })}
          style={stil.links}
        />
      </Karte>
      <Karte titel={t('ui.umkreis_raum', 'In der Nähe — nur dieser Raum')} icon="navigate">
        <Schrift art="neben" farbe="nebel">
          {t(
            'ui.umkreis_raum_t',
            'Wer aus diesem Raum in deiner Nähe ist. Richtung zufällig, Distanz gerundet.',
          )}
        </Schrift>
        <Knopf
          klein
          leise
          titel={t('ui.umkreis_raum_knopf', 'Umkreis öffnen')}
          onPress={() => gehen({ pathname: '/(tabs)/entdecken', params: { raum, radar: '1' } })}
          style={stil.links}
        />
      </Karte>
      {leute.length > 0 && (
        <View style={stil.leute}>
          <Zwischentitel text={t('ui.im_chat_mit_profil', 'Im Gesamtchat mit Profil')} />
          {leute.map(({ wer, name }) => (
            <Personenzeile
              key={wer}
              raum={raum}
              userId={wer}
              name={name}
              anonym={daten?.sichtbar === 'anonym'}
            />
          ))}
        </View>
      )}
      <Schrift art="neben" farbe="nebel">
        {t(
          'ui.leute_schutz',
          'Eine Liste aller Mitglieder gibt es bewusst nicht — nur wer sich im Chat mit Profil zeigt, erscheint hier.',
        )}
      </Schrift>
    </>
  )
}

const stil = StyleSheet.create({
  links: { alignSelf: 'flex-start' },
  // Rows reach the edges, which cards keep.
  leute: { marginHorizontal: -RAND },
})
