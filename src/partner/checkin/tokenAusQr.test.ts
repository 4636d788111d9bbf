import { tokenAusQr } from './tokenAusQr'

const token = (n: number) => 'aB3_-'.repeat(20).slice(0, n)

test.each([
  [`https://irgendwo.example/checkin/${token(20)}?von=tisch`, token(20)],
  [`/checkin/${token(16)}/`, token(16)],
  [`  ${token(16)} `, token(16)],
  [token(64), token(64)],
  [`https://irgendwo.example/checkin/${token(15)}`, undefined],
  [`/checkin/${token(65)}`, undefined],
  [`https://irgendwo.example/${token(20)}`, undefined],
])('%s', (text, erwartet) => expect(tokenAusQr(text)).toBe(erwartet))
