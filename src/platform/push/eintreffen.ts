import * as N from 'expo-notifications'
import { defineTask } from 'expo-task-manager'

interface Anzeige {
  kennung: string
  titel: string
  text: string
  daten: object
  kanal: string
  /** The kind whose buttons it has. */
  knoepfe?: string
  leise?: boolean
}

/**
 * Hears of each push, whether the app is in front, behind or closed. The system may start it for that without a screen,
 * so this is said as the app's code is loaded.
 */
export function beimEintreffen<P>(aufgabe: string, tun: (push: P) => Promise<void>): void {
  defineTask<N.NotificationTaskPayload>(aufgabe, async ({ data }) => {
    // Taps on buttons come by here too; `beiPushAntwort` hears of them.
    if ('actionIdentifier' in data || !data.data.dataString) return
    await tun(JSON.parse(data.data.dataString))
  })
  N.registerTaskAsync(aufgabe).catch((fehler) => console.warn('[push]', fehler))
}

/** One of the same name gives way to it. */
export async function anzeigen({
  kennung,
  titel,
  text,
  daten,
  kanal,
  knoepfe,
  leise,
}: Anzeige): Promise<void> {
  await N.scheduleNotificationAsync({
    identifier: kennung,
    content: {
      title: titel,
      body: text,
      data: { ...daten },
      ...(knoepfe && { categoryIdentifier: knoepfe }),
      // Else its channel decides.
      ...(leise && { sound: false }),
    },
    trigger: { channelId: kanal },
  })
}
