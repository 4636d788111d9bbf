import './fehler/fangen'
// What each start needs comes in one script, the screens by themselves.
import '@expo/metro-runtime'
import './anfang'
// A closed app rings no sooner than a second after this.
import './aufgaben'
// It must hear of a browser's "back" before the router does.
import '@/platform/schicht/zurueck'
import '@/platform/eingabe/fokusring'
// Its font is on its way while the app still begins.
import '@/platform/zeichen/Zeichen'
import '@/app/(auth)/_layout'
import '@/app/_layout'
import '@/app/index'
import '@/shell/kit/feld/Suchfeld'
import '@/shell/kit/Hinweis'
import '@/shell/kit/Knopf'
import '@/shell/kit/seite/Seite'
import '@/shell/kit/Textknopf'
import '@/shell/konto/useFunktionen'
import { ersteSeiteLaden } from './ersteSeite'
import 'expo-router/entry'

ersteSeiteLaden()
