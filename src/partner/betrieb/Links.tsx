import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { webseiteOeffnen } from '@/platform/app/webseite'
import { Hinweis } from '@/shell/kit/Hinweis'
import type { IconName } from '@/shell/kit/Icon'
import { Karte } from '@/shell/kit/Karte'
import { Knopf } from '@/shell/kit/Knopf'
import { Schrift } from '@/shell/kit/Schrift'
import { Textknopf } from '@/shell/kit/Textknopf'
import { ABSTAND } from '@/shell/masse'
import { nachgeladen } from '@/shell/nachgeladen'
import { t } from '@/shell/texte'
import { bildadresse } from '../bildadresse'
import type { Partner } from '../typen'

const BetriebVideo = nachgeladen(async () => (await import('./BetriebVideo')).BetriebVideo)

const ARTEN: Record<string, () => [titel: string, icon: IconName]> = {
  website: () => [t('abu.website', 'Website'), 'globe-outline'],
  instagram: () => ['Instagram', 'logo-instagram'],
  speisekarte: () => [t('abu.speisekarte', 'Speisekarte'), 'restaurant'],
}

/** The ways to a business elsewhere, its films, and its own booking system. */
export function Links({ partner }: { partner: Partner }) {
  const { website, links = [], videos = [], buchen_url, kalender } = partner
  const [fehler, setFehler] = useState('')
  const knoepfe = links.filter(({ art }) => art !== 'buchung')

  async function oeffnen(adresse: string) {
    setFehler('')
    try {
      // A business writes these: nothing else may come of a tap than a page.
      if (!/^https?:\/\//i.test(adresse)) throw new Error()
      await webseiteOeffnen(adresse)
    } catch (grund) {
      setFehler((grund as Error).message || t('abu.link', 'Dieser Link lässt sich nicht öffnen.'))
    }
  }

  return (
    <>
      {website && !links.some(({ art }) => art === 'website') ? (
        <Textknopf titel={website.replace(/^https?:\/\//, '')} onPress={() => oeffnen(website)} />
      ) : null}
      {knoepfe.length ? (
        <View style={stil.reihe}>
          {knoepfe.map(({ art, url }) => {
            const [titel, icon] = ARTEN[art]?.() ?? [art, 'globe-outline' as const]
            return <Knopf key={url} leise klein titel={titel} icon={icon} onPress={() => oeffnen(url)} />
          })}
        </View>
      ) : null}
      {videos.length ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={stil.filme}>
          {videos.map(({ id, url }) => (
            <BetriebVideo key={id} uri={bildadresse(url)} />
          ))}
        </ScrollView>
      ) : null}
      {fehler ? <Hinweis art="fehler" text={fehler} /> : null}
      {buchen_url ? (
        <Karte>
          <Knopf
            leise={kalender}
            icon="open-outline"
            titel={t('abu.beim_betrieb', 'Beim Betrieb buchen')}
            onPress={() => oeffnen(bildadresse(buchen_url))}
          />
          <Schrift art="klein" farbe="nebel">
            {t(
              'abu.beim_betrieb_text',
              'Öffnet das Buchungssystem des Betriebs im Browser. Was dort passiert, sieht VELUN nicht — bezahlt wird beim Betrieb.',
            )}
          </Schrift>
        </Karte>
      ) : null}
    </>
  )
}

const stil = StyleSheet.create({
  reihe: { flexDirection: 'row', flexWrap: 'wrap', gap: ABSTAND.s },
  filme: { gap: ABSTAND.m },
})
