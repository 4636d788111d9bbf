import type { ReactNode, Ref } from 'react'
import { StyleSheet, type TextInputInstance, View } from 'react-native'
import { Schreibfeld } from '@/platform/Schreibfeld'
import { useLaeuft } from '@/shell/aussehen/useLaeuft'
import { EINFACH_TIPP, sg, useEinfach } from '@/shell/einfach/einfach'
import { SendeKnopf } from '@/shell/kit/SendeKnopf'
import { ABSTAND, TIPP } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'

interface Props {
  wert: string
  onText: (text: string) => void
  onSenden: () => void
  /** The last one is still on its way: it can be written on meanwhile. */
  laeuft: boolean
  platz: string
  max?: number
  /** Another way to say it, before the send button. */
  mikro?: ReactNode
  ref?: Ref<TextInputInstance>
}

/** Where the member writes to Pimo. */
export function Schreibleiste({ wert, onText, onSenden, laeuft, platz, max, mikro, ref }: Props) {
  const einfach = useEinfach()
  useLaeuft(wert !== '')
  const gesperrt = laeuft || !wert.trim()
  return (
    <View style={stil.leiste}>
      <View style={[stil.rahmen, { backgroundColor: F.pflaume, borderColor: F.linie }]}>
        <Schreibfeld
          ref={ref}
          aria-label={platz}
          placeholder={platz}
          platzZeilen={2}
          placeholderTextColor={F.nebel}
          value={wert}
          onChangeText={onText}
          onEnter={() => !gesperrt && onSenden()}
          maxLength={max}
          style={[
            stil.text,
            {
              minHeight: einfach ? EINFACH_TIPP : TIPP,
              color: F.milch,
              fontSize: sg(16, einfach),
              lineHeight: sg(22, einfach),
            },
          ]}
        />
      </View>
      {mikro}
      <SendeKnopf icon="arrow-up" label={t('mf.senden', 'Senden')} disabled={gesperrt} onPress={onSenden} />
    </View>
  )
}

const stil = StyleSheet.create({
  leiste: { flexDirection: 'row', alignItems: 'flex-end', gap: ABSTAND.s },
  rahmen: { flex: 1, flexDirection: 'row', borderRadius: 22, borderWidth: 1 },
  text: { flex: 1, maxHeight: 120, paddingHorizontal: ABSTAND.l, paddingVertical: 10 },
})
