export const af = {
  einfuegen: 'Code einfügen',
  kein_passwort:
    'Kein Passwort nötig — du meldest dich immer mit einem Code an, den wir dir per E-Mail schicken.',
}
