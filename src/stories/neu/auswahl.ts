import type { ImagePickerAsset } from 'expo-image-picker'
import { type GewaehltesMedium, gewaehlt, istZuLang } from '@/media/senden/gewaehlt'
import { t } from '@/shell/texte'
import { STORY_FOLGE_MAX } from './entwurf'

/** What of a choice can become stories, where there is room for so many, and what the member hears of the rest. */
export function storyAuswahl(
  auswahl: readonly ImagePickerAsset[],
  platz = STORY_FOLGE_MAX,
): { neue: GewaehltesMedium[]; hinweis: string } {
  const kurze = auswahl.filter((eines) => !istZuLang(eines))
  const weg = auswahl.length - kurze.length
  const hinweise = [
    weg &&
      t(
        'ew.seg_zu_lang',
        'Nicht dabei: {n} Video(s) länger als {s} Sekunden — bitte kürzen und neu wählen.',
        { n: weg, s: 30 },
      ),
    kurze.length > platz &&
      t('ew.seg_max', 'Höchstens {n} auf einmal — die ersten {n} sind drin.', { n: STORY_FOLGE_MAX }),
  ]
  return {
    neue: kurze.slice(0, platz).map((eines, i) => gewaehlt({ ...eines, pairedVideoAsset: null }, i + 1)),
    hinweis: hinweise.filter(Boolean).join(' '),
  }
}

/**
 * Photos and films that another screen has handed over in the address, with their sizes. An address may come from
 * anywhere: only files of this device count.
 */
export function mitgebracht(json = ''): ImagePickerAsset[] {
  try {
    const gelesen: unknown = JSON.parse(json)
    return Array.isArray(gelesen) ? gelesen.filter(vonHier) : []
  } catch {
    return []
  }
}

const vonHier = (eines: unknown): eines is ImagePickerAsset =>
  typeof eines === 'object' &&
  eines !== null &&
  'uri' in eines &&
  /^(blob|content|file|ph|data:(image|video)\/)/.test(String(eines.uri))
