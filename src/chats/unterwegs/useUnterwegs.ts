import { useEffect, useMemo, useRef, useState } from 'react'
import { ausgang } from '@/shell/ausgang/ausgang'
import { useWartende } from '@/shell/ausgang/useWartende'
import type { Chatart } from '../chatart'
import { istAnfrage } from '../istAnfrage'
import type { Nachricht } from '../typen'
import { abgeloeste, mitUnterwegs, type Namen } from './mitUnterwegs'
import type { Vorschau } from './vorschau'

/** The messages of a chat with those that are still on their way; none until there is anything to show. */
export function useUnterwegs(id: string, art: Chatart, nachrichten?: readonly Nachricht[]) {
  const wartende = useWartende<Vorschau>(id)

  useEffect(
    () =>
      ausgang.beiAnkunft(({ reihe }, antwort) => {
        if (reihe === id) art.angekommen(antwort)
      }),
    [id, art],
  )

  // A request that becomes a chat takes along what is on its way.
  const zuletzt = useRef(id)
  useEffect(() => {
    if (zuletzt.current !== id && istAnfrage(zuletzt.current)) ausgang.umleiten(zuletzt.current, id)
    zuletzt.current = id
  }, [id])

  useEffect(() => {
    for (const einer of abgeloeste(nachrichten ?? [], wartende)) ausgang.gezeigt(einer.id)
  }, [nachrichten, wartende])

  const [namen] = useState<Namen>(() => new Map())
  return useMemo(
    () => (nachrichten || wartende.length ? mitUnterwegs(nachrichten ?? [], wartende, namen) : undefined),
    [nachrichten, wartende, namen],
  )
}
