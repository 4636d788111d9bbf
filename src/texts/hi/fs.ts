/*
 * Hindi greetings for both sides of an invitation; {name} is the other person.
 */
import type { Uebersetzung } from '../de'

export const fs: Uebersetzung['fs'] = {
  einladen: 'न्योता दें',
  hallo_einlader: '👋 {name} ने तुम्हें न्योता दिया',
  hallo_eingeladen: 'नया: {name} तुम्हारे ज़रिए आए',
  hallo_sagen: 'नमस्ते कहो',
}
