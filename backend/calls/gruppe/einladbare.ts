import type { Einladbare } from '../../../src/calls/typen'
import { Abweisung } from '../../Abweisung'
import { blockiert } from '../../chats/chat'
import type { Chat } from '../../chats/typen'
import { person } from '../../friends/person'
import { verbundene } from '../../friends/verbundene'
import { istFreundesgruppe } from '../../rooms/runden/runde'
import { t } from '../../texte'
import type { Ruf } from '../../umgebung'

/**
 * Whom the member can add to a call: their contacts, and in a group's call those who belong to it. In that of a room
 * these alone, as for others it doesn't exist.
 */
export function einladbare(c: Ruf, schonDa: readonly string[], chat?: Chat): Einladbare {
  const zustand = c.get('zustand')
  const ich = c.get('ich')
  const kontakte = chat && !istFreundesgruppe(chat) ? [] : verbundene(zustand, ich)
  const alle = new Set([...(chat?.leute ?? []), ...kontakte])
  for (const wer of [ich.id, ...schonDa]) alle.delete(wer)
  return {
    kontakte: [...alle]
      .filter((wer) => zustand.mitglieder[wer] && !blockiert(zustand, ich.id, wer))
      .map((wer) => person(zustand, wer))
      .sort((a, b) => a.name.localeCompare(b.name, ich.konto.language)),
  }
}

/** Those of the ids that can be added; others may have come by themselves meanwhile. */
export function gewaehlte(ids: unknown, { kontakte = [] }: Einladbare): string[] {
  const gewaehlt = kontakte
    .map(({ user_id }) => user_id)
    .filter((wer) => Array.isArray(ids) && ids.includes(wer))
  if (!gewaehlt.length) {
    throw new Abweisung(403, t('abw.anruf_dazu', 'Diese Person kannst du nicht zum Anruf hinzufügen.'))
  }
  return gewaehlt
}
