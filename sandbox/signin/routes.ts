import { users } from '../account/records'
import { userWithEmail } from '../account/signIn'
import { escapeText } from '../core/escapeText'
import { anything, oneOf, text } from '../core/form'
import { webPage } from '../core/page'
import { Refused, route, success } from '../core/route'
import { accessToken } from '../core/sessions'

/** A user without an account, who signs up when chosen. */
const stranger = { genId: 'nadia', name: 'Nadia, a new user' }
/** Apple only sends the name when the account is made. */
const strangersName = { firstName: 'Nadia', lastName: 'Putri' }

/** The address to which phones get the answer. Tokens are sent to no other address. */
const returnTo = oneOf('rumoraapp://signin')

/**
 * The page on which Google, Facebook or Apple asks who one is, in a pop-up or in the browser of a phone. With `?user=ayu` it
 * answers at once.
 */
const members = { 'state?': text, 'user?': text, 'returnTo?': returnTo, '...': anything }
route('GET', 'signin', ':provider', members, ({ params, query }) => {
  const { provider } = params
  const known = users.some(({ genId }) => genId === stranger.genId) ? users : [...users, stranger]
  const choices = known.map(({ genId, name }) => {
    const user =
      provider === 'apple' && genId === stranger.genId && known !== users ? { name: strangersName } : undefined
    const answer = JSON.stringify({ provider, token: accessToken(genId), state: query.state, user })
    const at = genId === query.user ? ' autofocus' : ''
    if (query.returnTo) {
      const address = `${query.returnTo}?${String(new URLSearchParams({ answer }))}`
      return `<a class="button" href="${escapeText(address)}"${at}>${escapeText(name)}</a>`
    }
    return `<button data-answer="${escapeText(answer)}"${at}>${escapeText(name)}</button>`
  })
  return webPage(provider, 'Choose an account', choices.join('') + script)
})

/** Returns a token for an account whose password is correct. */
route('POST', 'signin', 'password', { email: text, password: text }, ({ body: { email, password } }) => {
  const user = userWithEmail(email)
  if (user?.password === undefined || user.password !== password) throw new Refused('Wrong email or password')
  return success({ token: accessToken(user.genId) })
})

const script = `
  <script>
    const choose = button => {
      opener?.postMessage(JSON.parse(button.dataset.answer), '*')
      close()
    }
    document.querySelectorAll('[data-answer]').forEach(button => (button.onclick = () => choose(button)))
    const chosen = document.querySelector('[autofocus]')
    if (chosen) choose(chosen)
  </script>`
