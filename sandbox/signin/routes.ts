import { users } from '../account/records'
import { userWithEmail } from '../account/signIn'
import { escapeText } from '../core/escapeText'
import { localised } from '../core/language'
import { webPage } from '../core/page'
import { Refused, route, success } from '../core/route'
import { anything, oneOf, text } from '../core/schema'
import { accessToken } from '../core/sessions'

/** A person who has no account until she signs in for the first time. */
const newcomer = { genId: 'nadia', name: { firstName: 'Nadia', lastName: 'Putri' } }

const request = {
  'state?': text,
  /** The `genId` of a user who is signed in immediately, without a click. */
  'user?': text,
  /**
   * The link that leads back to the app on a phone. Other links are refused, because they would receive the user's
   * token.
   */
  'returnTo?': oneOf('rumoraapp://signin'),
  '...': anything,
}

/**
 * The page for choosing an account at Google, Facebook or Apple. The browser app opens it in a pop-up, and the phone
 * app in the phone's browser.
 */
route('GET', 'signin', ':provider', request, ({ params: { provider }, query }) => {
  function choice(genId: string, label: string, user?: object) {
    const answer = JSON.stringify({ provider, token: accessToken(genId), state: query.state, user })
    const chosen = genId === query.user ? ' autofocus' : ''
    if (!query.returnTo) return `<button data-answer="${escapeText(answer)}"${chosen}>${escapeText(label)}</button>`
    const address = `${query.returnTo}?${String(new URLSearchParams({ answer }))}`
    return `<a class="button" href="${escapeText(address)}"${chosen}>${escapeText(label)}</a>`
  }
  const choices = users.map(({ genId, name }) => choice(genId, name))
  if (!users.some(({ genId }) => genId === newcomer.genId)) {
    // Apple sends the name only when the account is created.
    const user = provider === 'apple' ? { name: newcomer.name } : undefined
    choices.push(choice(newcomer.genId, localised('Nadia, a new user', 'Nadia, pengguna baru'), user))
  }
  return webPage(provider, localised('Choose an account', 'Pilih akun'), choices.join('') + chooseScript)
})

/** Checks an e-mail address and a password, and returns a token for signing in. */
route('POST', 'signin', 'password', { email: text, password: text }, ({ body: { email, password } }) => {
  const user = userWithEmail(email)
  if (user?.password === undefined || user.password !== password) throw new Refused('Wrong email or password')
  return success({ token: accessToken(user.genId) })
})

const chooseScript = `
  <script>
    const choose = button => {
      opener?.postMessage(JSON.parse(button.dataset.answer), '*')
      close()
    }
    document.querySelectorAll('[data-answer]').forEach(button => (button.onclick = () => choose(button)))
    const chosen = document.querySelector('[autofocus]')
    if (chosen) choose(chosen)
  </script>`
