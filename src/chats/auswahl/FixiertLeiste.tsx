import { Pressable, StyleSheet, View } from 'react-native'
import { langdruck } from '@/platform/bedienung'
import { useTipp } from '@/shell/einfach/einfach'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { ABSTAND, BREITE } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { inWorten } from '../inhalt/inhalte'
import type { Fixiert } from '../typen'

interface Props {
  fixiert: readonly Fixiert[]
  /** Which one shows; it may come from a longer list and begins again at its end. */
  nummer: number
  onTipp: (eintrag: Fixiert) => void
  /** Absent where the member may not write. */
  onLoesen?: (eintrag: Fixiert) => void
}

/** More would be hairlines; each then stands for several. */
const MAX_STRICHE = 5

/** Under the header: what both have pinned, one at a time. */
export function FixiertLeiste({ fixiert, nummer, onTipp, onLoesen }: Props) {
  const minHeight = useTipp()
  const eintrag = fixiert[nummer % fixiert.length]
  if (!eintrag) return null
  const striche = Math.min(fixiert.length, MAX_STRICHE)
  const strich = Math.floor(((nummer % fixiert.length) * striche) / fixiert.length)
  const text = inWorten(eintrag)
  const loesen = t('cw.fix_loesen', 'Fixierung lösen')
  const fragen = async () => {
    if (await bestaetigen(loesen, loesen, text)) onLoesen?.(eintrag)
  }
  return (
    <Pressable
      role="button"
      aria-label={`${t('cw.fixiert', 'Fixierte Nachricht')}: ${text}`}
      onPress={() => onTipp(eintrag)}
      {...(onLoesen && langdruck(loesen, fragen))}
      style={({ pressed }) => [
        stil.leiste,
        { borderBottomColor: F.linie, backgroundColor: pressed ? F.pflaumeHell : F.pflaume },
      ]}
    >
      <View style={[stil.inhalt, { minHeight }]}>
        {fixiert.length > 1 ? (
          <View style={stil.striche}>
            {fixiert.slice(0, MAX_STRICHE).map((einer, i) => (
              <View
                key={einer.id}
                style={[stil.strich, { backgroundColor: i === strich ? F.korall : F.linie }]}
              />
            ))}
          </View>
        ) : null}
        <Icon name="pin" size={16} color={F.nebel} />
        <Schrift art="neben" numberOfLines={1} style={stil.text}>
          {text}
        </Schrift>
      </View>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  leiste: { borderBottomWidth: 1 },
  inhalt: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: ABSTAND.s,
    width: '100%',
    maxWidth: BREITE.liste,
    paddingHorizontal: ABSTAND.l,
  },
  striche: { alignSelf: 'stretch', width: 3, gap: 2, paddingVertical: 6 },
  strich: { flex: 1, borderRadius: 2 },
  text: { flex: 1 },
})
