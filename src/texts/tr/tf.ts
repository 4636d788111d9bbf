/*
 * Supplies Turkish texts for optional personal questions: the controls around them first, then the
 * questions themselves.
 */
import type { Uebersetzung } from '../de'

/**
 * The keys up to fertig frame the dialogue, and gluecklich onward are the questions. text promises
 * at most two questions per visit, a limit the calling code has to keep. The two sicht_ labels
 * separate answers used for suggestions from answers shown on the profile.
 */
export const tf: Uebersetzung['tf'] = {
  titel: 'Derine inmek',
  text: 'İstersen bir soru — atlamak gayet normal. Her ziyarette ikiden fazla olmaz.',
  ueberspringen: 'Atla',
  frei_platz: 'Kendi sözlerinle (isteğe bağlı, kısa)',
  sicht_matching: 'Yalnızca öneriler için',
  sicht_profil: 'Profilimde göster',
  fertig: 'Bugünlük bu kadar derinlik yeter — teşekkürler!',
  gluecklich: 'Seni gerçekten ne mutlu eder?',
  wert: 'Asla vazgeçmediğin bir değer?',
  perfekter_tag: 'Mükemmel günün nasıl geçer?',
  tempo: 'Biriyle hangi hızda tanışmayı seversin?',
  zuneigung: 'Sevgini en çok nasıl gösterirsin?',
  liebe: 'Aşk senin için ne demek?',
  schlecht: 'Kötü hissettiğinde neye ihtiyacın olur?',
  gelernt: 'Önceki ilişkilerinden ne öğrendin?',
  zeit_zweit: 'Baş başa ne kadar zaman — kendine ne kadar?',
  treue: 'Sadakatte senin için önemli olan ne?',
  sonntag_zweit: 'İki kişilik sıradan bir pazarı nasıl hayal edersin?',
  fuenf_jahre: 'Beş yıl sonra kendini nerede görüyorsun?',
  familie_freunde: 'Aile ve arkadaşlar — nasıl bir rolleri olsun?',
}
