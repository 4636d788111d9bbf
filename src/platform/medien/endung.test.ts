import { endungAus } from './endung'

test.each<[Record<string, string>, string, string]>([
  [{ 'Content-Disposition': 'attachment; filename="Film.MOV"' }, 'video', 'mov'],
  [{ 'content-disposition': 'attachment; filename=a.b.png; size=3' }, 'foto', 'png'],
  [{ 'content-disposition': 'inline', 'Content-Type': 'image/heic; charset=utf-8' }, 'foto', 'heic'],
  [{ 'content-disposition': 'attachment; filename="Bild.langesende"' }, 'video', 'mp4'],
  [{}, 'sprache', 'm4a'],
  [{ 'content-type': 'text/plain' }, 'foto', 'jpg'],
])('%j', (koepfe, art, endung) => expect(endungAus(koepfe, art)).toBe(endung))
