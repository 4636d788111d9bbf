import { Image } from 'expo-image'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Badge } from '@/shell/kit/Badge'
import { Dialog } from '@/shell/kit/blatt/Dialog'
import { Rundknopf } from '@/shell/kit/Rundknopf'
import { Schrift } from '@/shell/kit/Schrift'
import { t } from '@/shell/texte'
import { F, R } from '@/shell/thema'
import type { ServerHinweis } from '../typen'

interface Props {
  hinweis: ServerHinweis
  schild: string
  /** Without it the notice has to be answered. */
  onZu?: () => void
  children: ReactNode
}

/** How every notice of the service looks. */
export const Hinweisblatt = ({
  hinweis: { art, pflicht, titel, text, bild_url },
  schild,
  onZu,
  children,
}: Props) => (
  <Dialog
    fest
    titel={titel}
    onZu={onZu ?? nichts}
    rahmen={pflicht ? F.korall : undefined}
    oben={
      <>
        <View style={stil.kopf}>
          <Badge text={schild} farbe={pflicht || art === 'wichtig' ? F.korall : F.violett} />
          {onZu ? <Rundknopf icon="close" label={t('g.schliessen', 'Schliessen')} onPress={onZu} /> : null}
        </View>
        {bild_url ? <Image source={bild_url} contentFit="cover" style={stil.bild} /> : null}
      </>
    }
  >
    <Schrift>{text}</Schrift>
    {children}
  </Dialog>
)

const nichts = () => undefined

const stil = StyleSheet.create({
  kopf: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 38 },
  bild: { width: '100%', height: 180, borderRadius: R.mittel },
})
