import { memo, useId, useRef } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Reaktionen } from '@/media/reaktion/Reaktionen'
import { ReaktionLeiste } from '@/media/reaktion/ReaktionLeiste'
import { meineReaktion } from '@/media/reaktion/reaktion'
import { alsGanzes, langdruck, leertaste, unterSchicht } from '@/platform/bedienung'
import { useEinfach } from '@/shell/einfach/einfach'
import { Platz } from '@/shell/kit/bewegung/Platz'
import { Wahl } from '@/shell/kit/feld/Wahl'
import { ABSTAND } from '@/shell/masse'
import { t } from '@/shell/texte'
import { F } from '@/shell/thema'
import { istNeu } from '../istNeu'
import type { Nachricht } from '../typen'
import { NichtGesendet } from '../unterwegs/NichtGesendet'
import { zustellung } from '../zustellung'
import { Absender } from './Absender'
import { Blase } from './Blase'
import { LeisteDarueber, type LeisteRef } from './LeisteDarueber'
import { LeseInWorten } from './LeseInWorten'

/** What a press on a message does, and on what belongs to it. */
export interface ZeilenTaten {
  auswaehlen: (nachricht: Nachricht) => void
  antippen?: (nachricht: Nachricht) => void
  halten: (nachricht: Nachricht) => void
  /** What a long press does, for the screen reader. */
  haltenName: () => string
  /** Absent where the member may not write. */
  reagieren?: (nachricht: Nachricht, emoji: string) => void
  alleEmojis: (nachricht: Nachricht) => void
  uebersetzen?: (nachricht: Nachricht) => void
}

interface Props {
  nachricht: Nachricht
  /** Above it stands who wrote it. */
  benannt: boolean
  /** The member's last message: simple mode tells in words how far it has come. */
  letzte: boolean
  /** Whether it is selected; undefined while none is. */
  gewaehlt?: boolean
  /** No other is selected. */
  allein?: boolean
  taten: ZeilenTaten
}

/** A message, what belongs under it, and what a press on it does. */
export const NachrichtZeile = memo(function NachrichtZeile(props: Props) {
  const { nachricht, benannt, letzte, gewaehlt, allein, taten } = props
  const { id, von_mir, text, geloescht, reaktionen_n, unterwegs } = nachricht
  const einfach = useEinfach()
  const kennung = useId()
  const leiste = useRef<LeisteRef>(null)
  const status = zustellung(nachricht)
  const neu = istNeu(id)
  const antippen = taten.antippen && (() => taten.antippen?.(nachricht))
  const halten = () => taten.halten(nachricht)
  const reagieren = taten.reagieren && ((emoji: string) => taten.reagieren?.(nachricht, emoji))
  return (
    <>
      <Platz key={`leiste ${id}`} onOffen={() => leiste.current?.zeigen()}>
        {allein && reagieren && !geloescht ? (
          <LeisteDarueber
            ref={leiste}
            id={id}
            style={[stil.leiste, { alignSelf: von_mir ? 'flex-end' : 'flex-start' }]}
          >
            <ReaktionLeiste
              kompakt
              seite={von_mir ? 'rechts' : 'links'}
              aktuell={meineReaktion(reaktionen_n)}
              onWahl={reagieren}
              onMehr={() => taten.alleEmojis(nachricht)}
            />
          </LeisteDarueber>
        ) : null}
      </Platz>
      <View>
        <View {...unterSchicht(gewaehlt !== undefined)}>
          <Pressable
            delayLongPress={300}
            // Not disabled: what lies in it would be so too, such as the way to keep a picture back.
            focusable={!neu}
            onPress={neu ? undefined : antippen}
            {...(neu ? {} : { ...langdruck(taten.haltenName(), halten), ...leertaste(halten) })}
            {...alsGanzes(kennung)}
            style={[stil.seite, { alignSelf: von_mir ? 'flex-end' : 'flex-start' }]}
          >
            <Absender von={nachricht} sichtbar={benannt && !von_mir} />
            <Blase nachricht={nachricht} onHalten={taten.halten} onUebersetzen={taten.uebersetzen} />
          </Pressable>
          <Platz key={id}>
            {reaktionen_n?.length ? (
              <Reaktionen liste={reaktionen_n} rechts={von_mir} onTipp={reagieren} />
            ) : null}
          </Platz>
          {unterwegs?.fehler || unterwegs?.stockt ? <NichtGesendet {...unterwegs} /> : null}
          {einfach && letzte && status ? <LeseInWorten status={status} /> : null}
        </View>
        {gewaehlt === undefined || neu ? null : (
          <Wahl
            an={gewaehlt}
            aria-label={text || t('cw.nachricht', 'Nachricht')}
            onPress={() => taten.auswaehlen(nachricht)}
            style={[stil.schicht, gewaehlt && { backgroundColor: `${F.violett}40` }]}
          />
        )}
      </View>
    </>
  )
})

const stil = StyleSheet.create({
  // The bar may be wider than the row.
  leiste: { marginTop: ABSTAND.xs, marginBottom: ABSTAND.s, marginHorizontal: -ABSTAND.xs },
  seite: { maxWidth: '80%', cursor: 'auto' },
  // As wide as the talk, up to the rows above and below.
  schicht: { position: 'absolute', top: -3, right: -12, bottom: -3, left: -12 },
})
