export const cm = {
  mehr_emojis: 'Mehr Emojis',
}
