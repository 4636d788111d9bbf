/** The most characters a chat message may have. */
export const CHAT_MAX_ZEICHEN = 65_536

/** So long after sending its author may change a message. */
export const BEARBEITEN_MS = 15 * 60_000
