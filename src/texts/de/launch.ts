export const launch = {
  vertraulich_text:
    'Was du hier siehst, bleibt hier: keine Weitergabe von Ideen, Zahlen oder Namen an Dritte. Details anderer siehst du erst nach dieser Bestätigung — manche erst nach einer Verbindung. Keine Anlageberatung, kein öffentliches Angebot.',
  vertraulich_ok: 'Ich bestätige die Vertraulichkeit.',
}
