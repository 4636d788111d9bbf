import { type Href, Redirect, useUnstableGlobalHref } from 'expo-router'
import { WEBSITE } from '@/shell/daten/einstellungen'
import { appPfad } from './applinks'

/** A browser opens the website's links without asking us first, so they are read here. */
export function NichtGefunden() {
  const adresse = useUnstableGlobalHref()
  return <Redirect href={appPfad(WEBSITE + adresse) as Href} />
}
