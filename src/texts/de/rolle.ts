export const rolle = {
  promoter: 'Promoter',
}
