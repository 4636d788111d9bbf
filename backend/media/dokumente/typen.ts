import type { DOKUMENTE } from '../../../src/chats/grenzen'

/** A document in a chat, as it is kept. */
export interface Dokument {
  von: string
  chat: string
  at: number
  /** Without its ending, which tells what is in it. */
  name: string
  endung: (typeof DOKUMENTE)[number]
  /** Bytes. */
  groesse: number
  /** The stored file; empty once it has had its time. */
  datei: string
}
