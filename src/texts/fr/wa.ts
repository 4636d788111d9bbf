import type { Uebersetzung } from '../de'

export const wa: Uebersetzung['wa'] = {
  abgelaufen: 'Le temps est écoulé — merci de recommencer.',
  kein_whatsapp: "WhatsApp n'a pas pu s'ouvrir. Envoie «{text}» au {nummer} — ou prends «Code par SMS».",
  knopf: 'Confirmer par WhatsApp',
  nochmal: 'Rouvrir WhatsApp',
  warten: "Dans WhatsApp, «{text}» est déjà prêt — touche «Envoyer» et reviens. Nous t'attendons ici.",
  wartet: 'En attente de ton message WhatsApp …',
  status: 'Statut',
}
