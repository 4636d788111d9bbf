import './fehler/fangen'
// What each start needs comes in one script, the screens by themselves.
import '@expo/metro-runtime'
import './anfang'
import '@/app/(auth)/_layout'
import '@/app/_layout'
import '@/app/index'
import './aufgaben'
import { ersteSeiteLaden } from './ersteSeite'
import 'expo-router/entry'

ersteSeiteLaden()
