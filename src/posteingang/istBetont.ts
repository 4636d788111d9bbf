import type { ChatZeile } from '@/chats/zeile/typen'

/** Something in it waits to be read; a muted chat waits in silence. */
export const istBetont = ({ ungelesen, markiert, stumm }: ChatZeile): boolean =>
  !stumm && (ungelesen > 0 || markiert === true)
