/** GET "/me/chats/{id}/quiz", and the reply to each step of it: questions that both answer. */
export interface ChatQuiz {
  /** There is one in this chat. */
  laeuft: boolean
  gestartet_von_mir?: boolean
  fragen?: { id: string; frage: string; optionen: string[] }[]
  /** The member's answers: for each question the place of an option. */
  meine?: number[] | null
  /** Once both have answered. */
  ergebnis?: Quizergebnis | null
}

export interface Quizergebnis {
  prozent: number
  gleich: number
  von: number
  paare: { frage: string; ich: string; du: string; gleich: boolean }[]
}
