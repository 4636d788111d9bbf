import { StyleSheet, View } from 'react-native'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import { Rund } from '@/shell/kit/bild/Rund'
import { Blatt } from '@/shell/kit/blatt/Blatt'
import { Blattrolle } from '@/shell/kit/blatt/Blattrolle'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, RAND } from '@/shell/masse'
import { vor } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import type { Story, StoryZuschauer } from '../typen'

interface Props {
  story: Story
  onZu: () => void
}

/** Who has seen the member's story. */
export function Zuschauer({ story, onZu }: Props) {
  const {
    daten: leute = [],
    laedt,
    fehler,
  } = useDaten<StoryZuschauer[]>(pfad`/me/stories/${story.id}/zuschauer`)
  const lesenAus = story.lesebestaetigung === false
  return (
    <Blatt offen titel={`👁 ${t('ew.gesehen_von', 'Gesehen von {n}', { n: leute.length })}`} onClose={onZu}>
      <Blattrolle contentContainerStyle={stil.rolle}>
        {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
        {lesenAus && (
          <Hinweis
            text={t(
              'ew.lese_aus',
              'Deine Lesebestätigungen sind aus — darum siehst du nicht, wer deinen Status angesehen hat. Einschalten: Mein Konto → Chat.',
            )}
          />
        )}
        {!leute.length && !lesenAus && !laedt && !fehler && (
          <Schrift farbe="nebel">{t('ew.noch_niemand', 'Noch niemand, der es zeigt.')}</Schrift>
        )}
        {leute.map(({ user_id, name, foto, at, reaktion }, i) => (
          <View key={user_id || i} style={stil.zeile}>
            <Rund name={name} uid={user_id} foto={foto} groesse={44} />
            <View style={stil.worte}>
              <Schrift staerke={600} numberOfLines={1}>
                {name}
              </Schrift>
              <Schrift art="neben" farbe="nebel">
                {vor(at)}
              </Schrift>
            </View>
            {reaktion ? (
              <Schrift
                groesse={22}
                role="img"
                aria-label={t('ew.reagiert_mit', 'reagierte mit {e}', { e: reaktion })}
              >
                {reaktion}
              </Schrift>
            ) : null}
          </View>
        ))}
      </Blattrolle>
    </Blatt>
  )
}

const stil = StyleSheet.create({
  rolle: { paddingHorizontal: RAND, gap: ABSTAND.m },
  zeile: { flexDirection: 'row', alignItems: 'center', gap: ABSTAND.m },
  worte: { flex: 1 },
})
