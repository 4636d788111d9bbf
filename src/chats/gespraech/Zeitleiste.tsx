import { memo, type ReactElement, type Ref, useCallback, useEffect, useImperativeHandle, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListeVonUnten, type ListeVonUntenRef } from '@/platform/ListeVonUnten'
import type { Nachricht, NachrichtId } from '../typen'
import type { Reihe } from './reihen'
import { TagTrenner } from './TagTrenner'

export interface ZeitleisteRef extends Pick<ListeVonUntenRef, 'zumEnde'> {
  /** Scrolls to a message; to none that is not there. */
  hinScrollen: (id: NachrichtId) => void
}

interface Props {
  reihen: readonly Reihe[]
  /** Draws a message; a new function draws every row in view again. */
  zeichnen: (nachricht: Nachricht) => ReactElement
  /** Stands above the first row. */
  oben?: ReactElement
  ref?: Ref<ZeitleisteRef>
}

/** So much of the talk before a message shows above it. */
const DARUEBER = 80

/** A new row needs a moment to take its place. */
const PAUSE_MS = 100

/** A talk from its first day to its last word, where it opens. */
export const Zeitleiste = memo(function Zeitleiste({ reihen, zeichnen, oben, ref }: Props) {
  const liste = useRef<ListeVonUntenRef>(null)
  const zumEnde = useCallback(() => liste.current?.zumEnde(), [])
  useImperativeHandle(
    ref,
    () => ({
      zumEnde,
      hinScrollen(id) {
        const nummer = reihen.findIndex((eine) => 'id' in eine && eine.id === id)
        if (nummer >= 0) liste.current?.hinScrollen(nummer, DARUEBER)
      },
    }),
    [zumEnde, reihen],
  )

  const gezeigt = useRef(reihen.length)
  useEffect(() => {
    const neue = reihen.length > gezeigt.current
    gezeigt.current = reihen.length
    if (!neue) return
    const uhr = setTimeout(zumEnde, PAUSE_MS)
    return () => clearTimeout(uhr)
  }, [reihen.length, zumEnde])

  const renderItem = useCallback(
    ({ item }: { item: Reihe }) => <View style={stil.reihe}>{reihe(item, zeichnen)}</View>,
    [zeichnen],
  )
  return (
    <ListeVonUnten
      ref={liste}
      data={reihen}
      keyExtractor={schluessel}
      getItemType={art}
      renderItem={renderItem}
      kopf={oben}
    />
  )
})

const reihe = (eine: Reihe, zeichnen: Props['zeichnen']): ReactElement =>
  'tag' in eine ? <TagTrenner at={eine.tag} /> : zeichnen(eine)

const art = (eine: Reihe): string => ('tag' in eine ? 'tag' : eine.anruf ? 'anruf' : 'nachricht')

/** By the name that it was sent with, a message keeps its row as it arrives. */
const schluessel = (eine: Reihe): string =>
  'tag' in eine ? `tag ${eine.tag}` : (eine.versand ?? `${eine.id}`)

const stil = StyleSheet.create({
  // On a wide screen the two sides stay within one glance.
  reihe: { width: '100%', maxWidth: 760, alignSelf: 'center', paddingHorizontal: 12, paddingVertical: 3 },
})
