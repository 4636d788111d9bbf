import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { teilen } from '@/platform/teilen/teilen'
import { WEBSITE } from '@/shell/daten/einstellungen'
import { pfad } from '@/shell/daten/pfad'
import { useTun } from '@/shell/daten/useTun'
import { Hinweis } from '@/shell/kit/Hinweis'
import { Knopf } from '@/shell/kit/Knopf'
import { ABSTAND, BREITE, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useGross } from '@/shell/useGross'
import type { Erlebnis } from '../typen'

interface Props {
  e: Erlebnis
  onEinladen: () => void
  onReservieren?: () => void
}

/** Brings others along, wherever the page has been scrolled to. */
export function Leiste({ e, onEinladen, onReservieren }: Props) {
  const { tu, fehler, setFehler } = useTun()
  const gross = useGross()
  const unten = useSafeAreaInsets().bottom + ABSTAND.s
  const einladen = e.einladen?.freunde
  const unterSich = e.geschuetzt || e.privat
  if (unterSich && !einladen && !onReservieren) return null

  const weitersagen = () =>
    tu(async () => {
      const wie = await teilen(`${e.titel} · ${WEBSITE}${pfad`/erlebnis?id=${e.id}`}`)
      if (wie === 'kopiert') setFehler(t('al.kopiert', 'Link kopiert — füg ihn ein, wo du magst.'))
    })

  const taten = [
    !unterSich && {
      icon: 'share-social' as const,
      titel: t('bn.teilen', 'Teilen'),
      onPress: () => void weitersagen(),
    },
    einladen && { icon: 'person-add' as const, titel: t('ew.einladen', 'Einladen'), onPress: onEinladen },
    onReservieren && {
      icon: 'restaurant' as const,
      titel: t('abu.reservieren', 'Reservieren'),
      onPress: onReservieren,
    },
  ].filter((tat) => typeof tat === 'object')

  return (
    <View style={{ backgroundColor: F.nacht, borderTopWidth: 1, borderTopColor: F.linie }}>
      <View style={[stil.spalte, { paddingBottom: unten }]}>
        {fehler ? <Hinweis text={fehler} /> : null}
        <View role="toolbar" style={[stil.leiste, gross && stil.umbruch]}>
          {taten.map(({ icon, titel, onPress }) => (
            <Knopf
              key={icon}
              leise
              klein
              // Three of them have room for their words alone.
              icon={taten.length < 3 ? icon : undefined}
              titel={titel}
              onPress={onPress}
              style={stil.knopf}
            />
          ))}
        </View>
      </View>
    </View>
  )
}

const stil = StyleSheet.create({
  umbruch: { flexWrap: 'wrap' },
  spalte: {
    width: '100%',
    maxWidth: BREITE.formular,
    alignSelf: 'center',
    gap: ABSTAND.s,
    paddingTop: ABSTAND.s,
    paddingHorizontal: RAND,
  },
  leiste: { flexDirection: 'row', gap: ABSTAND.s },
  // The longest word gets the most room.
  knopf: { flexGrow: 1, flexShrink: 1, paddingHorizontal: ABSTAND.s },
})
