import { eingangLesen, POSTEINGANG } from '@/chats/zeile/eingang'
import { beginntBei } from '@/platform/anfang'
import { imVoraus, langeRuhe } from '@/platform/app/nachladen'
import { vorausFragen } from '@/shell/daten/abfragen'
import { api } from '@/shell/daten/api'
import { funktionenLaden } from '@/shell/konto/funktionen'
import { kontoVorausFragen } from '@/shell/konto/meinKonto'
import { tokenLesen } from '@/shell/konto/token'
import { sprache } from '@/shell/texte'
import { paketLaden } from '@/texts/pakete'

/** Asks for what the first screen needs while the account is still under way. */
export async function ersteSeiteLaden(): Promise<void> {
  paketLaden(sprache)
  const token = await tokenLesen()
  if (token) kontoVorausFragen(token)
  // The chats are there by the time that their screen is.
  if (token && beginntBei('/matches'))
    vorausFragen(token, POSTEINGANG, async () => eingangLesen(await api(POSTEINGANG)))
  const noetig = token
    ? [
        import('@/app/(tabs)/_layout'),
        import('@/app/(tabs)/matches'),
        // The router stays where it is until it has the layout that a tap leads into.
        import('@/app/(gespraeche)/_layout'),
        funktionenLaden(),
      ]
    : [import('@/app/(auth)/handy')]
  // The router asks again for what didn't come.
  await Promise.all(noetig).catch(() => undefined)
}

/** What members mostly open next, for a tap without a wait or a connection. */
const NAECHSTE = [
  () => import('@/app/(gespraeche)/chat/[id]'),
  () => import('@/app/(tabs)/entdecken'),
  () => import('@/app/(tabs)/profil'),
]

export async function naechsteSeitenLaden(): Promise<void> {
  if (!(await tokenLesen())) return
  for (const laden of NAECHSTE) {
    await langeRuhe()
    await imVoraus(laden).catch(() => undefined)
  }
}
