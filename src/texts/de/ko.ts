export const ko = {
  schnell_titel: 'Profilbild ansehen',
}
