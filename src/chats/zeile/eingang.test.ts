import { eingangLesen } from './eingang'

test('an inbox may leave out what is empty, and number its chats', () => {
  const chat = { id: 7, chat_id: 7, user_id: 12, art: 'direkt', typ: 'freund', name: 'Noah' } as const
  expect(eingangLesen({ chats: [chat] })).toEqual({
    chats: [{ ...chat, id: '7', chat_id: '7', user_id: '12', ungelesen: 0 }],
    anfragen: [],
    ungelesen: 0,
    ungelesen_je: {},
  })
  expect(eingangLesen(null).chats).toEqual([])
})
