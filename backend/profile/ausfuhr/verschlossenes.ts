import { chatsMit } from '../../chats/chat'
import { nurLesen } from '../../lager/beobachten'
import type { Mitglied } from '../../mitglied'
import type { Zustand } from '../../zustand'

/** Whether the member has a locked chat, or something in their private area. */
export const verschlossenes = (zustand: Zustand, { id }: Mitglied): boolean =>
  chatsMit(zustand, id).some(([, { je }]) => je[id]?.gesperrt) ||
  Object.values(nurLesen(zustand.stories.stories)).some(
    ({ von, geheim }) => von === id && geheim !== undefined,
  )
