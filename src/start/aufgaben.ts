// A phone may start the app without a screen, to show a notification or to hear where it is.
import '@/mitteilungen/push/eintreffen'
import '@/chats/live/hintergrund'
