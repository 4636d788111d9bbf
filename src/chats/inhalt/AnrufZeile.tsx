import { Pressable, StyleSheet, View } from 'react-native'
import { fragen } from '@/shell/fragen/frage'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, TIPP } from '@/shell/masse'
import { uhr } from '@/shell/schreibweise/zeit'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import { useHier } from '../hier'
import type { ChatAnruf } from '../typen'
import { anrufTitel, anrufUnter } from './anrufText'

/** A call between the two, where it happened in their talk. */
export function AnrufZeile({ anruf }: { anruf: ChatAnruf }) {
  const { video, verpasst, richtung, at } = anruf
  const [titel, unter, zeit] = [anrufTitel(anruf), anrufUnter(anruf), uhr(at)]
  const { anrufen } = useHier()

  async function mehr() {
    const antwort = await fragen<'anrufen' | 'zu'>({
      titel,
      text: [zeit, unter].filter(Boolean).join(' · '),
      knoepfe: [
        ...(anrufen ? [{ wahl: 'anrufen' as const, titel: t('cw.zurueckrufen', 'Zurückrufen') }] : []),
        { wahl: 'zu', titel: t('g.abbrechen', 'Abbrechen'), art: 'leise' },
      ],
    })
    if (antwort?.wahl === 'anrufen') anrufen?.(video)
  }
  return (
    <Pressable
      role="button"
      onPress={mehr}
      style={({ pressed }) => [
        stil.zeile,
        {
          alignSelf: richtung === 'raus' ? 'flex-end' : 'flex-start',
          borderColor: F.linie,
          backgroundColor: F.nacht,
        },
        pressed && { backgroundColor: F.pflaumeHell },
      ]}
    >
      <Icon name={video ? 'videocam' : 'call'} size={20} color={verpasst ? F.rot : F.nebel} />
      <View style={stil.text}>
        <Schrift art="neben" staerke={600}>
          {titel}
        </Schrift>
        {unter ? (
          <Schrift art="klein" farbe="nebel">
            {unter}
          </Schrift>
        ) : null}
      </View>
      <Schrift art="klein" farbe="nebel">
        {zeit}
      </Schrift>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  zeile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ABSTAND.s,
    minHeight: TIPP,
    maxWidth: '80%',
    paddingHorizontal: ABSTAND.m,
    paddingVertical: ABSTAND.s,
    borderRadius: R.mittel,
    borderWidth: 1,
  },
  text: { flexShrink: 1 },
})
