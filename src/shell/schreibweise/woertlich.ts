/** A text as a pattern that finds nothing but the text itself. */
export const woertlich = (text: string): string => text.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')
