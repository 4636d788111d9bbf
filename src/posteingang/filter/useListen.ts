import { useIsFocused } from 'expo-router'
import type { ChatListe, ChatListen } from '@/chats/zeile/typen'
import { api } from '@/shell/daten/api'
import { useDaten } from '@/shell/daten/useDaten'
import { fragen } from '@/shell/fragen/frage'
import { useFunktionen } from '@/shell/konto/useFunktionen'
import { t } from '@/shell/texte'

const TAKT_MS = 60_000
const KEINE: ChatListe[] = []

/** The lists of chats that the member has made, perhaps in another window. */
export function useListen() {
  const weg = useFunktionen().an('chat_listen') ? '/me/chat-listen' : null
  const { daten, neuLaden } = useDaten<ChatListen>(weg, { alle: useIsFocused() ? TAKT_MS : undefined })
  return { listen: daten?.listen ?? KEINE, listenLaden: neuLaden }
}

/** Asks for a name and makes a list of it; undefined when the member let it be. */
export async function listeAnlegen(): Promise<ChatListe | undefined> {
  const antwort = await fragen({
    titel: t('cl2.neu', 'Neue Liste'),
    feld: { label: t('cl2.neu_text', 'Name der Liste, z. B. «Familie» oder «Arbeit».'), max: 40 },
    knoepfe: [{ wahl: 'neu', titel: t('cl2.anlegen', 'Liste anlegen') }],
  })
  const name = antwort?.text.trim()
  return name ? api<ChatListe>('/me/chat-listen', 'POST', { name }) : undefined
}
