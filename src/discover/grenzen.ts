/** What one writes to somebody with a heart, or as a short answer. */
export const KURZTEXT_MAX = 140
