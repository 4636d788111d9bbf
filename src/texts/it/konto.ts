import type { Uebersetzung } from '../de'

export const konto: Uebersetzung['konto'] = {
  z_agb: 'CG & protezione dei dati',
  z_sensibel: 'Campi sensibili del profilo',
  z_biometrie: 'Verifica con selfie (biometria)',
  z_standort: 'Posizione',
  z_marketing: 'E-mail pubblicitarie',
  z_kontakte: 'Confronto dei contatti (app)',
  z_gesundheit: 'Dati sulla salute (stanza Salute)',
  z_geschuetzt_bilder: "Controllo IA delle immagini nell'area protetta",
  logout: 'Esci',
  titel: 'Il mio account',
}
