/** The profile's `onboarding_step` once the set-up questionnaire has been led to its end. */
export const FRAGEBOGEN_FERTIG = 18
