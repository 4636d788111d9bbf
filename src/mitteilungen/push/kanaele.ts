import { hatKanal, kanalLoeschen, kanalSetzen, knoepfeSetzen } from '@/platform/push/push'
import type { Kanal } from '@/platform/push/typen'
import marke from '@/shell/marke.json'
import { t } from '@/shell/texte'
import { KANAL_VARIANTEN, kanalId, type Tonwahl } from './kanalId'

const KANAL_ANRUF = 'anruf_klingeln'

/** Sound and vibration as the member wants them for chats; a phone can't change a channel once it is there. */
let wahl: Tonwahl = { ton: true, vibration: true }

/** Takes over what the member has chosen, and rebuilds the channels of the chats. */
export async function kanaeleAbgleichen(kategorien: Record<string, boolean>): Promise<void> {
  merken(kategorien)
  await chatKanaele()
}

/** Another device may have changed how chats sound: this phone then lacks the channel that the back end names. */
export async function kanalBereit(id: string): Promise<void> {
  if (await hatKanal(id)) return
  const variante = KANAL_VARIANTEN.findLastIndex((ende) => id.endsWith(ende))
  await kanaeleAbgleichen({ ton: variante % 2 === 0, vibration: variante < 2 })
}

const merken = ({ ton, vibration }: Record<string, boolean>) => {
  wahl = { ton: ton !== false, vibration: vibration !== false }
}

/** All channels and buttons of this app's notifications, in the language of the moment. */
export async function kanaeleSetzen(kategorien?: Record<string, boolean>): Promise<void> {
  if (kategorien) merken(kategorien)
  const anruf = [
    { aktion: 'ablehnen', titel: t('gc.ablehnen', 'Ablehnen'), gefahr: true },
    { aktion: 'annehmen', titel: t('gc.annehmen', 'Annehmen') },
  ]
  const chat = [
    {
      aktion: 'antworten',
      titel: t('push.antworten', 'Antworten'),
      eingabe: { senden: t('push.senden', 'Senden'), hinweis: t('push.nachricht', 'Nachricht') },
    },
    { aktion: 'gelesen', titel: t('push.gelesen', 'Als gelesen markieren') },
  ]
  knoepfeSetzen('anruf', anruf)
  for (const kategorie of ['nachricht', 'gruppe']) knoepfeSetzen(kategorie, chat)
  await kanalSetzen({
    id: 'allgemein',
    name: t('push.kanal_sonstiges', 'Sonstiges'),
    wichtig: 'normal',
    licht: marke.korall,
  })
  await chatKanaele()
  await kanalSetzen({
    id: KANAL_ANRUF,
    name: t('push.kanal_anrufe', 'Anrufe'),
    wichtig: 'hoechst',
    licht: '#1fbf6a',
    ton: 'klingeln.wav',
    vibration: [0, ...Array<number>(9).fill(1000)],
  })
  // The name it had in earlier versions.
  await kanalLoeschen('anrufe')
}

async function chatKanaele(): Promise<void> {
  const { ton, vibration } = wahl
  const chats = {
    wichtig: 'hoch',
    licht: marke.korall,
    ...(!ton && { ton: null }),
    vibration: vibration ? [0, 250, 250, 250] : null,
    offen: true,
  } as const satisfies Partial<Kanal>
  for (const [stamm, name] of [
    ['nachrichten', t('push.kanal_nachrichten', 'Nachrichten')],
    ['gruppen', t('push.kanal_gruppen', 'Gruppen')],
  ] as const) {
    const id = kanalId(stamm, wahl)
    await kanalSetzen({ id, name, ...chats, vibration: chats.vibration && [...chats.vibration] })
    for (const ende of KANAL_VARIANTEN) if (stamm + ende !== id) await kanalLoeschen(stamm + ende)
  }
  const offen = { licht: marke.korall, offen: true }
  await kanalSetzen({
    id: 'snaps_status',
    name: t('push.kanal_snaps', 'Snaps & Status'),
    wichtig: 'hoch',
    ...offen,
  })
  await kanalSetzen({
    id: 'erlebnisse',
    name: t('push.kanal_erlebnisse', 'Erlebnisse & Buchungen'),
    wichtig: 'normal',
    ...offen,
  })
}
