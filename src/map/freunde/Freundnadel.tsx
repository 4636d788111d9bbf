import { StyleSheet, View } from 'react-native'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { R } from '@/shell/thema'
import type { Aufgetaucht } from './haufenVon'
import { KartenAvatar } from './KartenAvatar'
import { bewegungText, zuletztText } from './statusText'

/** A friend on the map, or the member's own place. */
export function Freundnadel({ wer }: { wer: Aufgetaucht }) {
  const { ich, name, zuletzt_min, bewegung } = wer
  return (
    <View style={stil.nadel}>
      <KartenAvatar p={wer} groesse={58} ich={ich} />
      <Schrift groesse={12} staerke={700} farbe="#ffffff" numberOfLines={1} style={stil.name}>
        {ich ? t('app.du', 'Du') : name.split(' ')[0]}
      </Schrift>
      {zuletzt_min ? (
        <Schrift groesse={10} farbe="#1b1024" numberOfLines={1} style={stil.alter}>
          {zuletztText(zuletzt_min)}
        </Schrift>
      ) : null}
      {bewegung ? (
        <View role="img" aria-label={bewegungText(bewegung)} style={stil.zeichen}>
          <Schrift groesse={14}>{bewegung.emoji}</Schrift>
        </View>
      ) : null}
    </View>
  )
}

/** Several so close together that they would hide each other. */
export const Haufennadel = ({ glieder }: { glieder: readonly Aufgetaucht[] }) => (
  <View>
    {glieder.slice(0, 3).map((wer, i) => (
      <View key={wer.user_id} style={[stil.faecher, { left: i * 10, zIndex: 3 - i }]}>
        <KartenAvatar ruhig p={{ ...wer, zuletzt_min: undefined }} groesse={46} ich={wer.ich} />
      </View>
    ))}
    <View style={[stil.zeichen, stil.zahl]}>
      <Schrift groesse={12} staerke={800} farbe="#1b1024">
        {glieder.length}
      </Schrift>
    </View>
  </View>
)

const stil = StyleSheet.create({
  nadel: { alignItems: 'center' },
  name: {
    maxWidth: 76,
    marginTop: -4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: R.pille,
    overflow: 'hidden',
    backgroundColor: 'rgba(22,10,28,.86)',
  },
  alter: {
    marginTop: 2,
    paddingHorizontal: 5,
    borderRadius: R.pille,
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,.9)',
  },
  zeichen: {
    position: 'absolute',
    top: -4,
    left: '50%',
    marginLeft: 12,
    minWidth: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  faecher: { position: 'absolute', top: 0 },
  zahl: { left: 52, marginLeft: 0, zIndex: 4 },
})
