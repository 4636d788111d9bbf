import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/shell/kit/Icon'
import { Schrift } from '@/shell/kit/Schrift'
import { Tippflaeche } from '@/shell/kit/Tippflaeche'
import { ABSTAND, RAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { useZurueck } from '@/shell/wege/useZurueck'

interface Props {
  titel: string
  onZu: () => void
  children?: ReactNode
}

/** Stands above chats that lie apart, and leads back to the others, as "back" does. */
export function OrdnerKopf({ titel, onZu, children }: Props) {
  useZurueck(true, onZu)
  return (
    <View style={stil.kopf}>
      <Tippflaeche
        role="button"
        aria-label={`${t('g.zurueck', 'Zurück')}: ${titel}`}
        onPress={onZu}
        style={stil.zurueck}
      >
        <Icon name="chevron-back" size={20} color={F.korallText} />
        <Schrift staerke={700} farbe="korall">
          {titel}
        </Schrift>
      </Tippflaeche>
      {children}
    </View>
  )
}

const stil = StyleSheet.create({
  kopf: { gap: ABSTAND.xs, paddingHorizontal: RAND, paddingVertical: ABSTAND.s },
  zurueck: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: ABSTAND.xs,
    marginLeft: -6,
  },
})
