/** @jest-environment jsdom */
import { ignoreStrayPresses } from './strayPress'

test('the second click of a double click only reaches the control that the first one hit', () => {
  ignoreStrayPresses()
  document.body.innerHTML = '<button id="destination"></button><button id="house"></button>'
  const pressed: string[] = []
  document.addEventListener('click', ({ target }) => pressed.push((target as Element).id))
  const press = (selector: string, detail: number) =>
    document.querySelector(selector)?.dispatchEvent(new MouseEvent('click', { bubbles: true, detail }))

  press('#destination', 1)
  press('#destination', 2)
  press('#house', 3)
  expect(pressed).toEqual(['destination', 'destination'])
  press('#house', 1)
  expect(pressed.at(-1)).toBe('house')
})
