import { StyleSheet, View } from 'react-native'
import { api } from '@/shell/daten/api'
import { Chip } from '@/shell/kit/feld/Chip'
import { Chipwahl } from '@/shell/kit/feld/Chipwahl'
import { Eingabe } from '@/shell/kit/feld/Eingabe'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { befindenText, vorlageText } from '@/shell/schreibweise/befinden'
import { t } from '@/shell/texte'
import { BEFINDEN_MAX, EMOJI_MAX } from '../../grenzen'
import type { Dauer, IchInfoStand } from '../../typen'
import { type Entwurf, entwurfVon, istNeu, mitText, mitVorlage, nutzlast } from './entwurf'

interface Props {
  stand: IchInfoStand
  entwurf: Entwurf
  setEntwurf: (neu: Entwurf) => void
  speichern: (aktion: () => Promise<Partial<IchInfoStand>>) => Promise<unknown>
  laeuft: boolean
}

/** How the member feels, as their contacts read it under the name, for as long as the member likes. */
export function BefindenWahl({ stand, entwurf, setEntwurf, speichern, laeuft }: Props) {
  const { befinden, vorlagen = {} } = stand
  const { vorlage, text, emoji, dauer } = entwurf

  const dauern: [Dauer, string][] = [
    ['1h', t('ii.d_1h', '1 Stunde')],
    ['4h', t('ii.d_4h', '4 Stunden')],
    ['heute', t('ii.d_heute', 'Heute')],
    ['nie', t('ii.d_nie', 'Nicht löschen')],
  ]
  const entfernen = () =>
    speichern(async () => {
      await api('/me/befinden', 'DELETE')
      setEntwurf({ ...entwurfVon(null), dauer })
      return { befinden: null }
    })

  return (
    <View style={stil.befinden}>
      <View>
        <Schrift staerke={700}>{t('ii.befinden', 'Mein Befinden')}</Schrift>
        <Schrift art="klein" farbe="nebel">
          {t(
            'ii.befinden_hinweis',
            'Sehen nur deine Kontakte — unter deinem Namen in ihren Chats und auf der Karte.',
          )}
        </Schrift>
      </View>
      {befinden ? (
        <Schrift art="neben">
          {t('ii.jetzt', 'Gerade:')} {befindenText(befinden)}
        </Schrift>
      ) : null}
      <View style={stil.chips}>
        {Object.entries(vorlagen).map(([eine, bild]) => (
          <Chip
            key={eine}
            text={`${bild} ${vorlageText(eine)}`}
            an={eine === vorlage}
            onPress={() => setEntwurf(mitVorlage(entwurf, eine, bild))}
          />
        ))}
      </View>
      <View style={stil.worte}>
        <View style={stil.emoji}>
          <Eingabe
            aria-label={t('ii.emoji', 'Emoji')}
            placeholder="🙂"
            value={emoji}
            onChangeText={(neu) => setEntwurf({ ...entwurf, emoji: neu })}
            maxLength={EMOJI_MAX}
            style={stil.mittig}
          />
        </View>
        <View style={stil.text}>
          <Eingabe
            aria-label={t('ii.eigener_text', 'Oder eigener Text')}
            placeholder={t('ii.text_platz', 'z. B. unterwegs nach München')}
            value={text}
            onChangeText={(neu) => setEntwurf(mitText(entwurf, neu))}
            maxLength={BEFINDEN_MAX}
          />
        </View>
      </View>
      <Chipwahl werte={dauern} wert={dauer} onWahl={(eine) => setEntwurf({ ...entwurf, dauer: eine })} />
      <View style={stil.chips}>
        <Knopf
          klein
          leise={!istNeu(entwurf, befinden)}
          titel={t('g.speichern', 'Speichern')}
          disabled={laeuft}
          onPress={() =>
            speichern(() => api<Pick<IchInfoStand, 'befinden'>>('/me/befinden', 'PUT', nutzlast(entwurf)))
          }
        />
        {befinden ? (
          <Textknopf titel={t('ii.loeschen', 'Befinden entfernen')} onPress={entfernen} style={stil.mitte} />
        ) : null}
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  befinden: { gap: ABSTAND.m, marginTop: ABSTAND.s },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  worte: { flexDirection: 'row', gap: ABSTAND.s },
  emoji: { width: 56 },
  mittig: { textAlign: 'center', paddingHorizontal: 0 },
  text: { flex: 1 },
  mitte: { alignSelf: 'center' },
})
