import createIconSet from '@expo/vector-icons/createIconSet'
import type Ionicons from '@expo/vector-icons/Ionicons'
import type { ComponentProps } from 'react'
import gemacht from '@/platform/zeichen/gemacht/zeichen.json'

export interface ZeichenProps {
  name: ComponentProps<typeof Ionicons>['name']
  size: number
  color: string
}

const Satz = createIconSet(gemacht.zeichen, gemacht.familie, require('./gemacht/zeichen.ttf'))

/** A sign of the icon font. */
export const Zeichen = (props: ZeichenProps) => <Satz aria-hidden {...props} />
