export const fs = {
  einladen: 'Einladen',
  hallo_einlader: '👋 {name} hat dich eingeladen',
  hallo_eingeladen: 'Neu: {name} ist über dich gekommen',
  hallo_sagen: 'Hallo sagen',
}
