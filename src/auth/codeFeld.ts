export const CODE_ZIFFERN = 6

/** What a code field keeps of what was typed or pasted into it. */
export const nurZiffern = (eingabe: string): string => eingabe.replace(/\D/g, '').slice(0, CODE_ZIFFERN)
