/*
 * Builds the round buttons for a person: one that opens the chat, or none while the person is
 * undefined. A press does not start the work itself but hands it to `onTun` as a function.
 */
import { t } from '@/shell/texte'
import { useGehen } from '@/shell/useGehen'
import { chatOeffnen } from '../../person/chatOeffnen'
import type { RunderKnopf } from '../../person/RundeKnoepfe'
import type { Rufperson } from './personVon'

/** How the member can reach a person. */
export function useWegeZu(
  person: Rufperson | undefined,
  onTun: (tat: () => Promise<undefined>) => void,
): RunderKnopf[] {
  const gehen = useGehen()
  if (!person) return []
  return [
    {
      icon: 'chatbubble-ellipses',
      text: t('ko.nachricht', 'Nachricht'),
      tun: () =>
        onTun(async () => {
          await chatOeffnen(gehen, person)
          return undefined
        }),
    },
  ]
}
