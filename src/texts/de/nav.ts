export const nav = {
  abmelden: 'Abmelden',
}
