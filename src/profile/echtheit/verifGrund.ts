/*
 * Turns the answer to a selfie into one text for the member. The answer is first reduced to a
 * single reason, the reason then selects the wording, and a hint from the answer may follow it.
 */
import { t } from '@/shell/texte'
import type { SelfieErgebnis } from '../typen'

/** Why a selfie has not proven the member, and what helps. */
export function verifGrund(antwort: SelfieErgebnis): string {
  // Settled once, because both the wording and the rule for the hint depend on it.
  const grund = grundVon(antwort)
  const text = worte(grund, antwort)
  // The gesture text already ends in its own tip, so the hint is dropped there.
  return antwort.hinweis && grund !== 'geste' ? `${text} ${antwort.hinweis}` : text
}

function grundVon({ grund, ergebnis, geste_ausgefuehrt }: SelfieErgebnis): string {
  // A stated reason outranks the result: 'geste_mensch' with result 'pruefung' gets the gesture
  // wording, not the general one on waiting.
  if (grund) return grund
  if (ergebnis === 'pruefung') return 'pruefung'
  // Only an explicit false blames the gesture; a missing flag falls to the comparison with the
  // profile picture.
  return geste_ausgefuehrt === false ? 'geste' : 'person'
}

function worte(grund: string, { wert, geste = '', grenze }: SelfieErgebnis): string {
  switch (grund) {
    case 'geste':
      return t(
        'af.v_geste',
        'Dein Gesicht haben wir erkannt ✓ (Übereinstimmung {wert} %) — aber die Geste «{geste}» war nicht deutlich zu sehen. Tipp: Licht von vorne, ganzes Gesicht im Bild, Geste gross und deutlich zeigen.',
        { wert, geste },
      )
    case 'gesicht':
      return t(
        'af.v_gesicht',
        'Auf dem Selfie haben wir nicht genau ein Gesicht erkannt. Tipp: nur du im Bild, ganzes Gesicht, gutes Licht.',
      )
    case 'geste_mensch':
      return t(
        'af.v_geste_mensch',
        'Wir schauen uns dein Selfie an — meist innerhalb von 24 Stunden. Dein Gesicht haben wir erkannt, nur die Geste war zweimal nicht deutlich zu sehen. Du musst nichts tun.',
      )
    case 'pruefung':
      return t(
        'af.v_pruefung',
        'Fast geschafft (Übereinstimmung {wert} %) — jemand aus dem VELUN-Team schaut sich dein Selfie kurz an, du musst nichts tun. Du kannst es auch gleich nochmals versuchen.',
        { wert },
      )
    // Takes 'person' and also any reason without a case of its own, so an unknown one still yields
    // a text. Without a limit, 70 is shown.
    default:
      return t(
        'af.v_person',
        'Wir konnten dich nicht sicher mit deinem Profilbild vergleichen (Übereinstimmung {wert} %, nötig sind {grenze} %). Tipp: ganzes Gesicht von vorne, gutes Licht, ohne Sonnenbrille oder Mütze — und ein Profilbild, auf dem du gut zu sehen bist.',
        { wert, grenze: grenze || 70 },
      )
  }
}
