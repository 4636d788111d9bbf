import { StyleSheet, Text, View } from 'react-native'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { Zitiert } from './typen'

interface Props {
  a: Zitiert
  /** It stands in the member's own bubble. */
  vonMir: boolean
  /** Who wrote it, unless the member did. */
  name: string
}

/** The message that another one answers. */
export function Zitat({ a, vonMir, name }: Props) {
  const balken = vonMir ? '#fff' : F.korall
  const inhalt = zitatText(a)
  return (
    <View
      style={[
        stil.zitat,
        { borderLeftColor: balken, backgroundColor: vonMir ? 'rgba(255,255,255,.16)' : F.pflaume },
      ]}
    >
      <Text numberOfLines={1} style={[stil.name, { color: balken }]}>
        {a.von_mir ? t('gc.du', 'Du') : name}
      </Text>
      {inhalt ? (
        <Text numberOfLines={2} style={[stil.text, { color: vonMir ? '#fff' : F.nebel }]}>
          {inhalt}
        </Text>
      ) : null}
    </View>
  )
}

function zitatText({ weg, text, medium }: Zitiert): string {
  if (weg) return t('gc.geloescht', 'Nachricht gelöscht')
  return text || (medium ? t('pe.foto', '📷 Foto') : '')
}

const stil = StyleSheet.create({
  zitat: { gap: 1, paddingHorizontal: 9, paddingVertical: 6, borderLeftWidth: 4, borderRadius: R.klein },
  name: { fontSize: 13, fontWeight: '800' },
  text: { fontSize: 14, lineHeight: 19 },
})
