/** A number or a time that no end of a line may part. */
export const ganz = (text: string): string => text.replaceAll(' ', '\u00a0')
