import './fehler/fangen'
// What each start needs comes in one script, the screens by themselves.
import '@expo/metro-runtime'
import './anfang'
import '@/app/(auth)/_layout'
import '@/app/_layout'
import '@/app/index'
// A phone may start the app without a screen, to hear where it is.
import '@/map/live/hintergrund'
import { ersteSeiteLaden } from './ersteSeite'
import 'expo-router/entry'

ersteSeiteLaden()
