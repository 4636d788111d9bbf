/*
 * Hindi texts for how long ago something happened and for reporting a person. The grund_ entries
 * are the reasons to choose from.
 */
import type { Uebersetzung } from '../de'

export const ew: Uebersetzung['ew'] = {
  gerade: 'अभी-अभी',
  vor_min: '{n} मि. पहले',
  vor_std: '{n} घं. पहले',
  melden_text: 'VELUN टीम का एक इंसान 24 घंटे के भीतर देखेगा।',
  grund_fake: 'नकली प्रोफ़ाइल',
  grund_belaestigung: 'परेशान करना',
  grund_betrug: 'धोखाधड़ी',
  grund_inhalt: 'अनुचित सामग्री',
  grund_kind: 'नाबालिग',
  grund_anderes: 'कुछ और',
}
