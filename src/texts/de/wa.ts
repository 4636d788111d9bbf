export const wa = {
  status: 'Status',
  knopf: 'Per WhatsApp bestätigen',
  warten:
    'In WhatsApp steht «{text}» schon bereit — tippe dort auf «Senden» und komm zurück. Wir warten hier auf dich.',
  wartet: 'Wartet auf deine WhatsApp-Nachricht …',
  nochmal: 'WhatsApp nochmals öffnen',
  abgelaufen: 'Die Zeit ist abgelaufen — bitte nochmals beginnen.',
  kein_whatsapp: 'WhatsApp liess sich nicht öffnen. Schick «{text}» an {nummer} — oder nimm «Code per SMS».',
  besetzt: 'Besetzt',
  status_neu_zahl: '{n} neue Status',
}
