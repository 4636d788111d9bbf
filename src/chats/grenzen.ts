/** The most characters a chat message may have. */
export const CHAT_MAX_ZEICHEN = 65_536
