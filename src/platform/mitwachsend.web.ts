/** Lets a field of several lines grow with its text; a browser that knows nothing of it lets the text scroll. */
export const MITWACHSEND = { fieldSizing: 'content' }
