import { Pressable, StyleSheet, Text, View } from 'react-native'
import { langdruck } from '@/platform/bedienung'
import { bestaetigen } from '@/shell/fragen/bestaetigen'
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

/** Under the header: what both have pinned, one at a time. */
export function FixiertLeiste({ fixiert, nummer, onTipp, onLoesen }: Props) {
  const eintrag = fixiert[nummer % fixiert.length]
  if (!eintrag) return null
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
      {fixiert.length > 1 ? (
        <View style={stil.striche}>
          {fixiert.map((einer) => (
            <View
              key={einer.id}
              style={[stil.strich, { backgroundColor: einer === eintrag ? F.korall : F.linie }]}
            />
          ))}
        </View>
      ) : null}
      <Text numberOfLines={1} style={[stil.text, { color: F.milch }]}>
        📌 {text}
      </Text>
    </Pressable>
  )
}

const stil = StyleSheet.create({
  leiste: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
  },
  striche: { alignSelf: 'stretch', width: 3, gap: 2, paddingVertical: 6 },
  strich: { flex: 1, borderRadius: 2 },
  text: { flex: 1, fontSize: 14 },
})
