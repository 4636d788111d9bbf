import type { Uebersetzung } from '../de'

export const ges: Uebersetzung['ges'] = {
  hinweis:
    'VELUN is no substitute for medical advice. In an emergency: Switzerland 144 (ambulance), 143 (Die Dargebotene Hand, someone to talk to), 147 (children and young people) · Germany 112, 0800 111 0 111 (telephone counselling) · Austria 144, 142 (telephone counselling).',
  einwilligung:
    'I expressly agree that VELUN stores my details in this room (health data) in encrypted form and uses them only for suggestions in the room «Health» — never for advertising, never for an AI, never on cards elsewhere. I can withdraw this in my account.',
}
