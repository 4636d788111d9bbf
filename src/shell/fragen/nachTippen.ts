import { t } from '../texte'
import { jaNein } from './jaNein'

/**
 * For what a browser allows only for some seconds after a tap, such as sharing and copying: where the back end took
 * longer, the member taps once more. Answers with nothing if they don't.
 */
export async function nachTippen<T>(tun: () => Promise<T>): Promise<T | undefined> {
  try {
    return await tun()
  } catch (grund) {
    if ((grund as Error).name !== 'NotAllowedError') throw grund
  }
  const ja = await jaNein({
    titel: t('tl.bereit', 'Bereit zum Teilen'),
    ja: t('bn.teilen', 'Teilen'),
  })
  return ja ? tun() : undefined
}
