import type { ReactNode } from 'react'
import type { Datensatz } from '../../daten/useDaten'
import { Fehler } from './Fehler'
import { type UmrissArt, Umrisse } from './Umrisse'

interface Props<T> {
  satz: Pick<Datensatz<T>, 'daten' | 'fehler' | 'neuLaden' | 'status'>
  umrisse?: UmrissArt
  children: (daten: T) => ReactNode
}

/** A record within a sheet or a card: the shapes of what loads, the failure with its way out, and what came. */
export const Geladen = <T,>({ satz: { daten, fehler, neuLaden, status }, umrisse, children }: Props<T>) => (
  <>
    {fehler ? <Fehler text={fehler} nochmal={status === 404 ? undefined : neuLaden} /> : null}
    {daten === undefined ? fehler ? null : <Umrisse art={umrisse} /> : children(daten)}
  </>
)
