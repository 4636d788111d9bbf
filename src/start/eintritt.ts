// What each start needs comes in one script, the screens by themselves.
import '@expo/metro-runtime'
import './Layout'
import './Start'
import { ersteSeiteLaden } from './ersteSeite'
import 'expo-router/entry'

ersteSeiteLaden()
