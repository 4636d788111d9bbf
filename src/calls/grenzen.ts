/** What a planned call is about. */
export const NOTIZ_MAX = 80
