/*
 * Hindi confidentiality notice and its confirmation. The confirmation is in the first person and
 * gives both gender forms of the verb.
 */
import type { Uebersetzung } from '../de'

export const launch: Uebersetzung['launch'] = {
  vertraulich_text:
    'जो तुम यहाँ देखते हो, यहीं रहता है: विचार, आँकड़े या नाम किसी और को नहीं दिए जाते। दूसरों का विवरण तुम इस पुष्टि के बाद ही देखते हो — कुछ केवल कनेक्शन के बाद। न निवेश सलाह, न सार्वजनिक प्रस्ताव।',
  vertraulich_ok: 'मैं गोपनीयता की पुष्टि करता/करती हूँ।',
}
