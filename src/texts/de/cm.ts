export const cm = {
  mehr_emojis: 'Mehr Emojis',
  foto: 'Foto',
  video: 'Video',
}
