import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { Ziehbar } from './Ziehbar'

const onMove = jest.fn()
const onTap = jest.fn()

function Bild({ w }: { w: number }) {
  const [ort, setOrt] = useState({ x: 0.5, y: 0.5 })
  const bewegt = (x: number, y: number) => {
    onMove(x, y)
    setOrt({ x, y })
  }
  return (
    <Ziehbar {...ort} box={{ w, h: 400 }} onMove={bewegt} onTap={onTap}>
      <Text>Hoi</Text>
    </Ziehbar>
  )
}

async function ziehen(...punkte: [pageX: number, pageY: number][]) {
  const beruehrt = ([pageX, pageY] = [0, 0]) => ({ nativeEvent: { pageX, pageY, timestamp: 0 } })
  const griff = screen.getByRole('button')
  await fireEvent(griff, 'responderGrant', beruehrt(punkte[0]))
  for (const punkt of punkte.slice(1)) await fireEvent(griff, 'responderMove', beruehrt(punkt))
  await fireEvent(griff, 'responderRelease', beruehrt(punkte.at(-1)))
}

beforeEach(() => jest.clearAllMocks())

test('it follows the finger from where the touch began, and a way back to there is a tap', async () => {
  await render(<Bild w={200} />)
  await ziehen([100, 100], [120, 100], [140, 140])
  expect(onMove.mock.calls).toEqual([
    [0.6, 0.5],
    [0.7, 0.6],
  ])
  expect(onTap).not.toHaveBeenCalled()
  await ziehen([100, 100], [150, 100], [103, 100])
  expect(onTap).toHaveBeenCalledTimes(1)
})

test('on a picture without a size nothing moves', async () => {
  await render(<Bild w={0} />)
  await ziehen([100, 100], [150, 100])
  expect(onMove).not.toHaveBeenCalled()
})
