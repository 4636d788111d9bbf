export const snap = {
  z_geoeffnet: 'Geöffnet',
  z_zugestellt: 'Zugestellt',
  z_gesendet: 'Gesendet',
}
