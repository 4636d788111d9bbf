/** Whether a trimmed text has the shape of an e-mail address; only a code proves that it is one. */
export const istEmail = (text: string): boolean => /^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(text)
