import { StyleSheet, View } from 'react-native'
import type { Direktanfrage } from '@/chats/zeile/typen'
import { Zwischentitel } from '@/shell/kit/Zwischentitel'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { DirektanfrageKarte } from './DirektanfrageKarte'

interface Props {
  anfragen: readonly Direktanfrage[]
  laeuft: boolean
  onOeffnen: (anfrage: Direktanfrage) => void
  onTun: (tat: () => Promise<string | undefined>) => void
}

/** Who would like to write to the member. */
export function Anfragen({ anfragen, laeuft, onOeffnen, onTun }: Props) {
  if (!anfragen.length) return null
  return (
    <>
      <Zwischentitel text={`${t('pe.anfragen', 'Anfragen')} · ${anfragen.length}`} />
      <View style={stil.karten}>
        {anfragen.map((anfrage) => (
          <DirektanfrageKarte
            key={anfrage.id}
            anfrage={anfrage}
            laeuft={laeuft}
            onOeffnen={() => onOeffnen(anfrage)}
            onTun={onTun}
          />
        ))}
      </View>
    </>
  )
}

const stil = StyleSheet.create({
  karten: { gap: ABSTAND.m, paddingHorizontal: RAND, paddingBottom: ABSTAND.s },
})
