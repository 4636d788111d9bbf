import { tokenLesen } from '@/shell/konto/token'

/** Asks for the code of the first screen while the account is still under way. */
export async function ersteSeiteLaden(): Promise<void> {
  const seiten = (await tokenLesen())
    ? [import('@/app/(tabs)/_layout'), import('@/app/(tabs)/matches')]
    : [import('@/app/(auth)/_layout'), import('@/app/(auth)/handy')]
  // The router asks again for what didn't come.
  await Promise.all(seiten).catch(() => undefined)
}
