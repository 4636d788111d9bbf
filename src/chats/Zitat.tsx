import { StyleSheet, Text, View } from 'react-native'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Traeger } from './inhalt/Inhalt'
import { inWorten } from './inhalt/inhalte'
import type { Zitiert } from './typen'

interface Props {
  a: Pick<Zitiert, 'von_mir' | 'name' | 'text' | 'weg'> & Traeger
  /** It stands in the member's own bubble. */
  vonMir: boolean
}

/** The message that another one answers. */
export function Zitat({ a, vonMir }: Props) {
  const balken = vonMir ? '#fff' : F.korall
  const inhalt = a.weg ? t('gc.geloescht', 'Nachricht gelöscht') : inWorten(a)
  return (
    <View
      style={[
        stil.zitat,
        { borderLeftColor: balken, backgroundColor: vonMir ? 'rgba(255,255,255,.16)' : F.pflaume },
      ]}
    >
      <Text numberOfLines={1} style={[stil.name, { color: balken }]}>
        {a.von_mir ? t('gc.du', 'Du') : a.name}
      </Text>
      {inhalt ? (
        <Text numberOfLines={2} style={[stil.text, { color: vonMir ? '#fff' : F.nebel }]}>
          {inhalt}
        </Text>
      ) : null}
    </View>
  )
}

const stil = StyleSheet.create({
  zitat: { gap: 1, paddingHorizontal: 9, paddingVertical: 6, borderLeftWidth: 4, borderRadius: R.klein },
  name: { fontSize: 13, fontWeight: '800' },
  text: { fontSize: 14, lineHeight: 19 },
})
