export const chat = {
  beendet: 'Diese Verbindung ist beendet.',
  erst_verif: 'Schreiben geht erst nach deiner Foto-Verifikation.',
  inaktiv: 'Dieses Konto ist nicht mehr aktiv.',
  heute: 'Heute',
  gestern: 'Gestern',
  bevor: 'Bevor ihr euch trefft',
  uebersetzen: 'Übersetzen',
}
