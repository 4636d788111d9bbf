/** The colours offered for texts and strokes. */
export const FARBEN = ['#ffffff', '#ff4f7a', '#8b3dff', '#6bffb0', '#ffc857', '#160a1c'] as const
