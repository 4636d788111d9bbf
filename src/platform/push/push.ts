import Constants from 'expo-constants'
import { isDevice } from 'expo-device'
import * as N from 'expo-notifications'
import { Linking } from 'react-native'
import type { Gemeldet, Kanal, PushAntwort, PushErlaubnis, PushKnopf, Vordergrund } from './typen'

/** The system shows notifications; the app has none of its own to draw. */
export const ZEIGT_SELBST = false

export async function pushErlaubnis(): Promise<PushErlaubnis> {
  if (!isDevice) return 'geraet'
  const { granted, canAskAgain } = await N.getPermissionsAsync()
  if (granted) return 'an'
  return canAskAgain ? 'fragen' : 'aus'
}

export const pushErbitten = async (): Promise<boolean> => (await N.requestPermissionsAsync()).granted

/** The name under which the push service knows this device; none in a build without one. */
export async function pushToken(): Promise<string> {
  const projectId: string | undefined = Constants.expoConfig?.extra?.pushProjekt
  return projectId ? (await N.getExpoPushTokenAsync({ projectId })).data : ''
}

export const systemEinstellungen = (): Promise<void> => Linking.openSettings().catch(() => undefined)

export function imVordergrund(regel: (daten: unknown) => Vordergrund): void {
  N.setNotificationHandler({
    handleNotification: async ({ request }) => {
      const wie = regel(request.content.data)
      const ganz = wie === 'ganz' || wie === 'vorn'
      return {
        shouldShowBanner: ganz,
        shouldShowList: wie !== 'nicht',
        shouldPlaySound: ganz,
        shouldSetBadge: false,
      }
    },
  })
}

const WICHTIG = {
  normal: N.AndroidImportance.DEFAULT,
  hoch: N.AndroidImportance.HIGH,
  hoechst: N.AndroidImportance.MAX,
}

export async function kanalSetzen({ id, name, wichtig, licht, ton, vibration, offen }: Kanal): Promise<void> {
  await N.setNotificationChannelAsync(id, {
    name,
    importance: WICHTIG[wichtig],
    lightColor: licht,
    ...(ton !== undefined && { sound: ton }),
    ...(vibration !== undefined && { enableVibrate: vibration !== null, vibrationPattern: vibration }),
    ...(offen && { showBadge: true, lockscreenVisibility: N.AndroidNotificationVisibility.PUBLIC }),
    ...(wichtig === 'hoechst' && {
      audioAttributes: {
        usage: N.AndroidAudioUsage.NOTIFICATION_RINGTONE,
        contentType: N.AndroidAudioContentType.SONIFICATION,
      },
    }),
  })
}

export const hatKanal = async (id: string): Promise<boolean> =>
  (await N.getNotificationChannelAsync(id)) !== null

export const kanalLoeschen = (id: string): Promise<void> =>
  N.deleteNotificationChannelAsync(id).catch(() => undefined)

/** The buttons of a kind of notification. */
export async function knoepfeSetzen(kategorie: string, knoepfe: readonly PushKnopf[]): Promise<void> {
  const aktionen = knoepfe.map(({ aktion, titel, gefahr, eingabe }) => ({
    identifier: aktion,
    buttonTitle: titel,
    ...(eingabe && { textInput: { submitButtonTitle: eingabe.senden, placeholder: eingabe.hinweis } }),
    options: { opensAppToForeground: true, isDestructive: gefahr === true },
  }))
  await N.setNotificationCategoryAsync(kategorie, aktionen).catch(() => undefined)
}

export async function gemeldete(): Promise<Gemeldet[]> {
  return (await N.getPresentedNotificationsAsync()).map(({ date, request: { identifier, content } }) => ({
    kennung: identifier,
    titel: content.title ?? '',
    text: content.body ?? '',
    daten: content.data,
    wann: date,
  }))
}

export const meldungWeg = (kennung: string): Promise<void> =>
  N.dismissNotificationAsync(kennung).catch(() => undefined)

export const alleMeldungenWeg = (): Promise<void> => N.dismissAllNotificationsAsync().catch(() => undefined)

export async function zahlAmIcon(zahl: number): Promise<void> {
  await N.setBadgeCountAsync(zahl).catch(() => undefined)
}

/** Hears each notification that comes while the app runs. */
export function beiPush(tun: (daten: unknown) => void): () => void {
  const hoerer = N.addNotificationReceivedListener(({ request }) => tun(request.content.data))
  return () => hoerer.remove()
}

/** Hears what the member does with notifications, and first what they did to open the app. */
export function beiPushAntwort(tun: (antwort: PushAntwort) => void): () => void {
  const melden = ({ actionIdentifier, notification: { request }, ...mehr }: N.NotificationResponse) =>
    tun({
      kennung: request.identifier,
      aktion: actionIdentifier === N.DEFAULT_ACTION_IDENTIFIER ? '' : actionIdentifier,
      text: mehr.userText ?? '',
      daten: request.content.data,
    })
  const letzte = N.getLastNotificationResponse()
  if (letzte) melden(letzte)
  const hoerer = N.addNotificationResponseReceivedListener(melden)
  return () => hoerer.remove()
}
