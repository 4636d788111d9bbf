import { t } from '@/shell/texte'

interface Angaben {
  /** Nobody has said yet who invited the person. */
  einladerOffen: boolean
  vorname: string
  volljaehrig: boolean
}

/** What still keeps a new person from joining; empty when nothing does. */
export function neuFehler({ einladerOffen, vorname, volljaehrig }: Angaben): string {
  if (einladerOffen) {
    return t('ef.pflicht', 'Bitte sag uns, wer dich eingeladen hat — oder tippe «Niemand / weiss nicht».')
  }
  if (!vorname.trim()) return t('app.r_name_f', 'Wie dürfen dich andere nennen?')
  return volljaehrig ? '' : t('hy.ab18_fehlt', 'VELUN ist ab 18 — bitte bestätigen.')
}
