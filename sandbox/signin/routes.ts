import { users } from '../account/records'
import { userWithEmail } from '../account/signIn'
import { escapeText } from '../core/escapeText'
import { anything, text } from '../core/form'
import { webPage } from '../core/page'
import { Refused, route, success } from '../core/route'
import { accessToken } from '../core/sessions'

/** Signs up when it is chosen for the first time. */
const stranger = { genId: 'nadia', name: 'Nadia, a new user' }
/** Apple says it when an account is made, and never again. */
const strangersName = { firstName: 'Nadia', lastName: 'Putri' }

/** The page on which Google, Facebook or Apple asks who one is, in a pop-up or a web view. With `?user=ayu` it answers at once. */
route('GET', 'signin', ':provider', { 'state?': text, 'user?': text, '...': anything }, ({ params, query }) => {
  const { provider } = params
  const known = users.some(({ genId }) => genId === stranger.genId) ? users : [...users, stranger]
  const choices = known.map(({ genId, name }) => {
    const user =
      provider === 'apple' && genId === stranger.genId && known !== users ? { name: strangersName } : undefined
    const answer = escapeText(JSON.stringify({ provider, token: accessToken(genId), state: query.state, user }))
    const at = genId === query.user ? ' autofocus' : ''
    return `<button data-answer="${answer}"${at}>${escapeText(name)}</button>`
  })
  return webPage(provider, 'Choose an account', choices.join('') + script)
})

/** Vouches for whoever knows the password of an account. */
route('POST', 'signin', 'password', { email: text, password: text }, ({ body: { email, password } }) => {
  const user = userWithEmail(email)
  if (user?.password === undefined || user.password !== password) throw new Refused('Wrong email or password')
  return success({ token: accessToken(user.genId) })
})

const script = `
  <script>
    const choose = button => {
      say(button.dataset.answer)
      opener?.postMessage(JSON.parse(button.dataset.answer), '*')
      close()
    }
    document.querySelectorAll('[data-answer]').forEach(button => (button.onclick = () => choose(button)))
    const chosen = document.querySelector('[autofocus]')
    if (chosen) choose(chosen)
  </script>`
