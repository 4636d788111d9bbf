import type { IconName } from '@/shell/kit/Icon'
import { t } from '@/shell/texte'

interface Chat {
  /** It is a request that still waits. */
  anfrage: boolean
  /** The two are friends here, and did not meet by the app. */
  freund: boolean
  /** Who the other is has been told. */
  bekannt: boolean
  /** Nobody writes here any more. */
  beendet: boolean
  /** The free chat is switched on. */
  gratis: boolean
  /** It can have colours of its own. */
  design: boolean
}

/** The rows of a chat's menu from top to bottom, and when each is there. */
const REGELN = {
  ansehen: ({ bekannt, anfrage }: Chat) => bekannt && !anfrage,
  suchen: ({ gratis }: Chat) => gratis,
  export: ({ anfrage }: Chat) => !anfrage,
  design: ({ design, anfrage }: Chat) => design && !anfrage,
  // The inbox keeps nothing for a request but the request.
  stumm: ({ freund, anfrage }: Chat) => freund && !anfrage,
  favorit: ({ freund, anfrage }: Chat) => freund && !anfrage,
  empfehlen: ({ gratis, bekannt, anfrage, beendet }: Chat) => gratis && bekannt && !anfrage && !beendet,
  coach: ({ gratis, freund, beendet }: Chat) => gratis && !freund && !beendet,
  treffen: ({ freund, beendet }: Chat) => !freund && !beendet,
  quiz: ({ freund, anfrage, beendet }: Chat) => !freund && !anfrage && !beendet,
  paar: ({ freund, anfrage, bekannt, beendet }: Chat) => !freund && !anfrage && bekannt && !beendet,
  freundschaft: ({ bekannt, anfrage }: Chat) => bekannt && !anfrage,
  loeschen: () => true,
  // The only way to take a request back.
  beenden: ({ freund, anfrage, beendet }: Chat) => (!freund || anfrage) && !beendet,
  blockieren: ({ bekannt }: Chat) => bekannt,
  melden: ({ bekannt }: Chat) => bekannt,
}

export type Zeile = keyof typeof REGELN

export const menuezeilen = (chat: Chat): Zeile[] =>
  (Object.keys(REGELN) as Zeile[]).filter((zeile) => REGELN[zeile](chat))

interface Aussehen {
  icon: IconName
  text: string
  gefahr?: boolean
}

/** How each row looks; that of the friendship is a button of its own. */
export const aussehen = (
  stumm = false,
  favorit = false,
): Record<Exclude<Zeile, 'freundschaft'>, Aussehen> => ({
  ansehen: { icon: 'person-outline', text: t('km.ansehen', 'Kontakt ansehen') },
  suchen: { icon: 'search', text: ohneZeichen(t('gc.suchen', '🔍 Im Chat suchen')) },
  export: { icon: 'share-outline', text: t('km.export', 'Chat exportieren') },
  design: { icon: 'color-palette-outline', text: t('cd.menue', 'Design für diesen Chat') },
  stumm: stumm
    ? { icon: 'notifications-outline', text: t('km.laut', 'Stummschaltung aufheben') }
    : { icon: 'notifications-off-outline', text: t('km.stumm', 'Stummschalten') },
  favorit: favorit
    ? { icon: 'star', text: t('km.fav_weg', 'Aus Favoriten entfernen') }
    : { icon: 'star-outline', text: t('km.fav', 'Zu Favoriten') },
  empfehlen: { icon: 'heart-outline', text: ohneZeichen(t('gc.empfehlen', '💞 Jemanden empfehlen')) },
  coach: { icon: 'sparkles-outline', text: t('chat.coach_titel', 'PIMO als Coach') },
  treffen: { icon: 'shield-outline', text: ohneZeichen(t('ui.treffen_teilen', '🛡 Treffen teilen')) },
  quiz: { icon: 'game-controller-outline', text: ohneZeichen(t('chat.quiz', '🎯 Quiz zu zweit')) },
  paar: { icon: 'gift-outline', text: ohneZeichen(t('chat.paar', '💞 Wir sind ein Paar')) },
  loeschen: { icon: 'trash-outline', text: t('chat.loeschen', 'Chat löschen (nur bei mir)'), gefahr: true },
  beenden: { icon: 'close-circle-outline', text: t('chat.entmatchen', 'Verbindung beenden'), gefahr: true },
  blockieren: { icon: 'ban-outline', text: t('ent.blockieren', 'Blockieren'), gefahr: true },
  melden: { icon: 'flag-outline', text: t('ent.melden', 'Melden'), gefahr: true },
})

/** Some texts bring a sign of their own along, in whose place the row has an icon. */
const ohneZeichen = (text: string): string => text.replace(/^[^\p{L}]+/u, '')
