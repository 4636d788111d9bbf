export const login = {
  knopf: 'Anmelden',
}
