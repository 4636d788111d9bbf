export const fs = {
  einladen: 'Einladen',
}
