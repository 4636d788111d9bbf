/*
 * French texts for confirming a number through WhatsApp, plus a few status labels.
 */
import type { Uebersetzung } from '../de'

/**
 * Both {text} and {nummer} are placeholders and must keep this spelling; {text} appears in two
 * entries.
 */
export const wa: Uebersetzung['wa'] = {
  status: 'Statut',
  knopf: 'Confirmer par WhatsApp',
  warten: "Dans WhatsApp, «{text}» est déjà prêt — touche «Envoyer» et reviens. Nous t'attendons ici.",
  wartet: 'En attente de ton message WhatsApp …',
  nochmal: 'Rouvrir WhatsApp',
  abgelaufen: 'Le temps est écoulé — merci de recommencer.',
  kein_whatsapp: "WhatsApp n'a pas pu s'ouvrir. Envoie «{text}» au {nummer} — ou prends «Code par SMS».",
  besetzt: 'Occupé',
  status_neu_zahl: '{n} nouveaux statuts',
}
