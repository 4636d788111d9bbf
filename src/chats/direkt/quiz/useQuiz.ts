import { pfad } from '@/shell/daten/pfad'
import { useDaten } from '@/shell/daten/useDaten'
import type { ChatQuiz } from './typen'

const TAKT_MS = 15_000

/** The quiz of a chat. Whoever has answered hears when the other has too. */
export const useQuiz = (chat?: string) =>
  useDaten<ChatQuiz>(chat ? pfad`/me/chats/${chat}/quiz` : null, {
    alle: (quiz) => (quiz?.meine && !quiz.ergebnis ? TAKT_MS : undefined),
  })
