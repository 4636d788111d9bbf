/** The groups of the emoji board in their order, each with the emoji on its tab and its name. */
export const EMOJI_GRUPPEN = [
  { id: 'smileys', symbol: '😀', schluessel: 'emoji.g_smileys', titel: 'Smileys & Personen' },
  { id: 'tiere', symbol: '🐻', schluessel: 'emoji.g_tiere', titel: 'Tiere & Natur' },
  { id: 'essen', symbol: '🍎', schluessel: 'emoji.g_essen', titel: 'Essen & Trinken' },
  { id: 'aktivitaeten', symbol: '⚽', schluessel: 'emoji.g_aktivitaeten', titel: 'Aktivitäten' },
  { id: 'reisen', symbol: '🚂', schluessel: 'emoji.g_reisen', titel: 'Reisen & Orte' },
  { id: 'objekte', symbol: '💡', schluessel: 'emoji.g_objekte', titel: 'Objekte' },
  { id: 'symbole', symbol: '💯', schluessel: 'emoji.g_symbole', titel: 'Symbole' },
  { id: 'flaggen', symbol: '🏁', schluessel: 'emoji.g_flaggen', titel: 'Flaggen' },
] as const

export type EmojiGruppe = (typeof EMOJI_GRUPPEN)[number]['id']

export const ZULETZT = { id: 'zuletzt', symbol: '🕘', schluessel: 'emoji.zuletzt', titel: 'Zuletzt' } as const

/** Emojis for a mood, one tap away. */
export const STIMMUNG = [
  { id: 'hi', schluessel: 'sg.st_hi', titel: 'Hi', emojis: '👋 🙋 🤗 😊 ✌️ 🙌 😃 🫡' },
  { id: 'liebe', schluessel: 'sg.st_liebe', titel: 'Liebe', emojis: '❤️ 😍 🥰 😘 💕 💖 💘 🫶' },
  { id: 'haha', schluessel: 'sg.st_haha', titel: 'haha', emojis: '😂 🤣 😆 😹 😜 😄 😝 🙃' },
  { id: 'traurig', schluessel: 'sg.st_traurig', titel: 'Traurig', emojis: '😢 😭 😔 🥺 💔 😞 😿 🫂' },
  { id: 'wow', schluessel: 'sg.st_wow', titel: 'Wow', emojis: '😮 😲 🤩 😱 👀 🔥 ✨ 🎉' },
  { id: 'danke', schluessel: 'sg.st_danke', titel: 'Danke', emojis: '🙏 🤝 💐 😊 👍 🫶 🌸 ☺️' },
] as const

export type Stimmung = (typeof STIMMUNG)[number]
