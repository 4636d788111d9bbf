/** Beginnings of keys whose texts are ready before the screens that read them. */
export const ERWARTET: string[] = []
