export { Konten as default } from '@/profile/konto/konten/Konten'
