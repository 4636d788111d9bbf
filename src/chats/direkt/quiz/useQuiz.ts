import { abfragen } from '@/shell/daten/abfragen'
import { api } from '@/shell/daten/api'
import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import type { ChatQuiz } from './typen'

const TAKT_MS = 15_000

const wegZu = (chat: string) => pfad`/me/chats/${chat}/quiz`

/** The quiz of a chat. Whoever has answered hears when the other has too. */
export const useQuiz = (chat?: string) =>
  useDaten<ChatQuiz>(chat ? wegZu(chat) : null, {
    alle: (quiz) => (quiz?.meine && !quiz.ergebnis ? TAKT_MS : undefined),
  })

/** Begins a quiz, or finds the one that is there: it shows at once wherever it is read. */
export async function quizBeginnen(token: string, chat: string): Promise<void> {
  const weg = wegZu(chat)
  abfragen.setQueryData([token, weg], await api<ChatQuiz>(weg, 'POST'))
}
