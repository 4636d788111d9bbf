/** The most characters a chat message may have. */
export const CHAT_MAX_ZEICHEN = 65_536

/** The first words to somebody whom one has found. */
export const ANSCHREIBEN_MAX = 500

/** So long after sending its author may change a message. */
export const BEARBEITEN_MS = 15 * 60_000

/** So long new messages may stay before they vanish; 0 for ever. */
export const TIMER_SEKUNDEN = [0, 86_400, 604_800, 7_776_000]

/** How long a member shows where they are. */
export const LIVE_MINUTEN = [15, 60, 480]

/** How long a poll runs. */
export const UMFRAGE_STUNDEN = [1, 24, 72, 168]

export const FRAGE_MAX = 300
export const ANTWORT_MAX = 200
export const ANTWORTEN_MAX = 5
export const ORTSNAME_MAX = 80

/** How the documents end that a chat takes. None of them runs by itself. */
export const DOKUMENTE = ['pdf', 'docx', 'xlsx', 'pptx', 'odt', 'ods', 'odp', 'txt'] as const
