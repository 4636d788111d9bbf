/** On phones a field of several lines grows with its text by itself. */
export const MITWACHSEND = {}
