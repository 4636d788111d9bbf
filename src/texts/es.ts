import type { Uebersetzung } from './de'
import { anon } from './es/anon'
import { app } from './es/app'
import { arolle } from './es/arolle'
import { bf } from './es/bf'
import { cl } from './es/cl'
import { f } from './es/f'
import { g } from './es/g'
import { ges } from './es/ges'
import { gruppe } from './es/gruppe'
import { ii } from './es/ii'
import { intim } from './es/intim'
import { k } from './es/k'
import { ka } from './es/ka'
import { kat } from './es/kat'
import { konto } from './es/konto'
import { land } from './es/land'
import { launch } from './es/launch'
import { lf } from './es/lf'
import { lust } from './es/lust'
import { nav } from './es/nav'
import { oft } from './es/oft'
import { partner } from './es/partner'
import { partnerkarte } from './es/partnerkarte'
import { pg } from './es/pg'
import { planer } from './es/planer'
import { profil } from './es/profil'
import { push } from './es/push'
import { raum } from './es/raum'
import { rf } from './es/rf'
import { rfo } from './es/rfo'
import { rk } from './es/rk'
import { rm } from './es/rm'
import { rs } from './es/rs'
import { sz } from './es/sz'
import { tf } from './es/tf'
import { tfo } from './es/tfo'
import { vp } from './es/vp'
import { zeit } from './es/zeit'

export const es: Uebersetzung = {
  anon,
  app,
  arolle,
  bf,
  cl,
  f,
  g,
  ges,
  gruppe,
  ii,
  intim,
  k,
  ka,
  kat,
  konto,
  land,
  launch,
  lf,
  lust,
  nav,
  oft,
  partner,
  partnerkarte,
  pg,
  planer,
  profil,
  push,
  raum,
  rf,
  rfo,
  rk,
  rm,
  rs,
  sz,
  tf,
  tfo,
  vp,
  zeit,
}
