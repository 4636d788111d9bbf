export const js = {
  foto_nach_vorn: 'Dieses Foto ist jetzt dein Profilbild — es ist das beste.',
  w_abwarten: 'abwarten',
  coach_ki: 'Der Coach braucht die KI-Einwilligung — im Profil bei „Gespräch mit PIMO“.',
  uebersetzen_ki: 'Übersetzen braucht die KI-Einwilligung — im Profil bei „Gespräch mit PIMO“.',
}
