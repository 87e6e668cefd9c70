import { themed } from './themed'

test('the value of a token depends on the property', () => {
  const style = {
    color: '$gray',
    backgroundColor: '$grau',
    fontSize: '$00',
    mb: '$00',
    paddingX: '$0',
    flex: 1,
  } as const
  expect(themed(style)).toEqual({
    color: '#999',
    backgroundColor: '#ccc',
    fontSize: 10,
    marginBottom: 3,
    paddingHorizontal: 0,
    flex: 1,
  })
})
