import { geraetename } from '@/platform/geraet/geraetename'
import { pushErbitten, pushErlaubnis, pushToken, systemEinstellungen } from '@/platform/push/push'
import type { PushErlaubnis } from '@/platform/push/typen'
import { lesen, schreiben } from '@/platform/speicher/speicher'
import { api } from '@/shell/daten/api'
import { EIGENE_VERSION } from '@/shell/daten/einstellungen'
import { jaNein } from '@/shell/fragen/jaNein'
import { PUSH_TOKEN, pushTokenAnmelden } from '@/shell/konto/abmeldung'
import { t } from '@/shell/texte'
import type { PushStand } from '../typen'
import { kanaeleSetzen } from './kanaele'

const GEFRAGT = 'velun_push_gefragt'

/** Whether notifications reach this device: "aus" when only the system's settings can still change it. */
const pushStatus = (): Promise<PushErlaubnis> => pushErlaubnis().catch(() => 'geraet')

/** Tells the back end where this device can be reached; answers whether it now is. */
export async function pushAnmelden(): Promise<boolean> {
  try {
    if ((await pushStatus()) !== 'an') return false
    const stand = await api<PushStand>('/me/push/einstellungen').catch(() => undefined)
    await kanaeleSetzen(stand?.kategorien)
    const token = await pushToken()
    if (!token) return false
    await pushTokenAnmelden(token, {
      plattform: 'android',
      geraet: geraetename(),
      app_version: EIGENE_VERSION,
    })
    return true
  } catch (fehler) {
    // A build without Google's file ends up here.
    console.warn('[push]', fehler)
    return false
  }
}

/** The same, and whether notifications can come that may: "unerreicht" where the push service knows no such device. */
export async function pushLage(): Promise<PushErlaubnis | 'unerreicht'> {
  const stand = await pushStatus()
  return stand === 'an' && !(await lesen(PUSH_TOKEN).catch(() => null)) ? 'unerreicht' : stand
}

let nachholt: Promise<void> | undefined

/** Registers a device that may be reached by now: allowed in the system's settings, or tried before on a dead line. */
export function pushNachholen(): Promise<void> {
  nachholt ??= pushLage()
    .then(async (lage) => void (lage === 'unerreicht' && (await pushAnmelden())))
    .finally(() => {
      nachholt = undefined
    })
  return nachholt
}

/** Asks the member once, or whenever they want it so, whether notifications may come; answers whether they do. */
export async function pushFragen(trotzdem = false): Promise<boolean> {
  const stand = await pushStatus()
  if (stand === 'geraet') return false
  if (stand === 'an') {
    await pushAnmelden()
    return true
  }
  if (!trotzdem && (await lesen(GEFRAGT).catch(() => null))) return false
  await schreiben(GEFRAGT, '1').catch(() => undefined)
  if (stand === 'aus') {
    if (trotzdem) await systemEinstellungen()
    return false
  }
  const ja = await jaNein({
    titel: t('push.frage_titel', 'Benachrichtigungen'),
    text: t(
      'push.frage_text2',
      'Sollen wir dir Bescheid geben, wenn dir jemand schreibt, dich in eine Gruppe holt oder du eine neue Verbindung hast — auch wenn VELUN zu ist? Ob Name und Text auf dem Sperrbildschirm stehen, bestimmst du («Vorschau anzeigen», Vorgabe: aus). Zwischen 22 und 7 Uhr ist Ruhe. Einstellen kannst du alles unter Konto › Benachrichtigungen.',
    ),
    ja: t('push.ja', 'Ja, gerne'),
    nein: t('push.spaeter', 'Später'),
  })
  if (!ja) return false
  // A phone asks for the permission with the channels in view.
  await kanaeleSetzen().catch(() => undefined)
  return (await pushErbitten().catch(() => false)) && pushAnmelden()
}
