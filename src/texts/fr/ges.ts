/*
 * Holds the French medical notice and the consent to storing health data.
 */
import type { Uebersetzung } from '../de'

/**
 * The emergency numbers are grouped by country, and einwilligung limits the use to suggestions in
 * the health space, so rewording it alters the consent.
 */
export const ges: Uebersetzung['ges'] = {
  hinweis:
    "VELUN ne remplace pas un avis médical. En cas d'urgence : Suisse 144 (urgences), 143 (La Main Tendue), 147 (enfants et jeunes) · Allemagne 112, 0800 111 0 111 (écoute téléphonique) · Autriche 144, 142 (écoute téléphonique).",
  einwilligung:
    "Je consens expressément à ce que VELUN enregistre mes données dans cet espace (données de santé) sous forme chiffrée et les utilise uniquement pour les suggestions de l'espace «Santé» — jamais pour la publicité, jamais pour une IA, jamais sur des cartes en dehors. Révocable dans le compte.",
}
