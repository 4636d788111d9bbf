import {
  memo,
  type ReactElement,
  type Ref,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { StyleSheet, View } from 'react-native'
import { ListeVonUnten, type ListeVonUntenRef } from '@/platform/liste/ListeVonUnten'
import { ABSTAND, BREITE } from '@/shell/masse'
import type { Nachricht, NachrichtId } from '../typen'
import type { Seiten } from '../verlauf/useSeiten'
import { Ankunft } from './Ankunft'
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
  /** The talk goes on after the last row. */
  spaeter?: boolean
  /** Brings more rows as the member nears the first or the last. */
  weiter?: Seiten['weiter']
  onFern?: (fern: boolean) => void
  ref?: Ref<ZeitleisteRef>
}

/** So much of the talk before a message shows above it. */
const DARUEBER = 80

/** Between two rows. */
const LUECKE = 6

/** A new row needs a moment to take its place. */
const PAUSE_MS = 100

/** A talk from its first day to its last word, where it opens. */
export const Zeitleiste = memo(function Zeitleiste(props: Props) {
  const { reihen, zeichnen, oben, spaeter, weiter, onFern, ref } = props
  const liste = useRef<ListeVonUntenRef>(null)
  const zumEnde = useCallback(() => liste.current?.zumEnde(), [])

  /** The message to go to, once it is there. */
  const [ziel, setZiel] = useState<{ id: NachrichtId }>()
  useImperativeHandle(ref, () => ({ zumEnde, hinScrollen: (id) => setZiel({ id }) }), [zumEnde])
  const nummer = ziel ? reihen.findIndex((eine) => 'id' in eine && zeigt(eine, ziel.id)) : -1
  useEffect(() => {
    if (nummer < 0) return
    liste.current?.hinScrollen(nummer, DARUEBER)
    setZiel(undefined)
  }, [nummer])

  const letzte = spaeter ? undefined : reihen.at(-1)
  // A grid that opens or closes brings nothing new.
  const ende = letzte && schluessel(('album' in letzte && letzte.album?.at(-1)) || letzte)
  const gezeigt = useRef({ ende, anzahl: reihen.length })
  useEffect(() => {
    const vorher = gezeigt.current
    gezeigt.current = { ende, anzahl: reihen.length }
    // Earlier rows may come as well, and leave the member where they are.
    if (!ende || !vorher.ende || ende === vorher.ende || reihen.length <= vorher.anzahl) return
    const uhr = setTimeout(zumEnde, PAUSE_MS)
    return () => clearTimeout(uhr)
  }, [ende, reihen.length, zumEnde])

  /** What the member finds here stands still, earlier pages too: only what is written from now on slides in. */
  const [seit] = useState(() => zeit(reihen.at(-1)))
  const renderItem = useCallback(
    ({ item }: { item: Reihe }) => (
      <View style={stil.reihe}>
        {'tag' in item ? (
          <TagTrenner at={item.tag} />
        ) : item.at > seit ? (
          <Ankunft wer={schluessel(item)} at={item.at} luecke={LUECKE}>
            {zeichnen(item)}
          </Ankunft>
        ) : (
          zeichnen(item)
        )}
      </View>
    ),
    [zeichnen, seit],
  )
  return (
    <ListeVonUnten
      ref={liste}
      data={reihen}
      keyExtractor={schluessel}
      getItemType={art}
      renderItem={renderItem}
      kopf={oben}
      vorne={useCallback(() => void weiter?.('vor'), [weiter])}
      hinten={spaeter ? () => void weiter?.('hinter') : undefined}
      onFern={onFern}
    />
  )
})

const zeit = (eine?: Reihe): string => (eine && 'at' in eine ? eine.at : '')

/** By itself, or among the pictures of an album. */
const zeigt = ({ id, album = [] }: Nachricht, gesucht: NachrichtId): boolean =>
  id === gesucht || album.some((eine) => eine.id === gesucht)

const art = (eine: Reihe): string => ('tag' in eine ? 'tag' : eine.anruf ? 'anruf' : 'nachricht')

/** By the name that it was sent with, a message keeps its row as it arrives. */
const schluessel = (eine: Reihe): string =>
  'tag' in eine ? `tag ${eine.tag}` : (eine.versand ?? `${eine.id}`)

const stil = StyleSheet.create({
  // On a wide screen the two sides stay within one glance.
  reihe: {
    width: '100%',
    maxWidth: BREITE.liste,
    alignSelf: 'center',
    paddingHorizontal: ABSTAND.m,
    paddingVertical: LUECKE / 2,
  },
})
