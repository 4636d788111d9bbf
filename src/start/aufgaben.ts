// A phone may start the app without a screen, to hear where it is.
import '@/chats/live/hintergrund'
