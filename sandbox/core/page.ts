import { escapeText } from './escapeText'
import { guestLanguage } from './language'
import { Answer } from './route'

export const html = (content: string) => new Answer(content, { 'content-type': 'text/html; charset=utf-8' })

const style = `
  body { margin: 0; font: 14px/20px Roboto, Helvetica, Arial, sans-serif; color: #000; background: #f1f2f4 }
  header { padding: 15px; color: #fff; background: #e04848; font-weight: bold; text-transform: capitalize }
  main { max-width: 600px; margin: 0 auto; padding: 15px; overflow-wrap: anywhere }
  .inApp header { display: none }
  h1 { margin: 5px 0 15px; font-size: 18px; line-height: 25px }
  h1::first-letter { text-transform: uppercase }
  button, .button { display: block; box-sizing: border-box; width: 100%; min-height: 45px; margin: 10px 0; padding: 12px;
    border: 1px solid #e04848; border-radius: 5px; background: #fff; color: #b73b3b; font: bold 14px/20px Roboto, Helvetica, Arial, sans-serif;
    text-align: center; text-decoration: none; cursor: pointer }
  .main { background: #e04848; color: #fff }
  table { width: 100%; border-collapse: collapse; background: #fff }
  td { padding: 10px; border-bottom: 1px solid #e5e5e5; vertical-align: top }
  img, video { display: block; width: 100% }
  main > img { margin-bottom: 15px; border-radius: 15px }
  textarea { box-sizing: border-box; width: 100%; height: 120px; padding: 10px; border: 1px solid #c9cacc;
    border-radius: 5px; font: inherit }`

/**
 * The script of every page. `say` sends a text to the app: to the web view on phones, and to the parent window in
 * browsers. The script tells the app the URL of each page, because browsers hide the URL of an iframe. It also hides
 * the page's header in the app, which has its own header.
 */
const script = `
  if (location.search.includes('fromApp=true')) document.documentElement.className = 'inApp'
  const say = text => {
    window.ReactNativeWebView?.postMessage(text)
    if (parent !== window) parent.postMessage(text, '*')
  }
  addEventListener('pageshow', () => {
    const canGoBack = window.navigation?.canGoBack ?? history.length > 1
    say(JSON.stringify({ type: 'navigation', url: location.href, canGoBack }))
  })`

/**
 * Returns a page for the app's web view, with the name of the site as its header. If `isSilent` is set, the page sends
 * no messages to the app, like most pages on the internet.
 */
export const webPage = (site: string, title: string, content: string, isSilent = false) =>
  html(`<!doctype html>
<html lang="${guestLanguage()}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeText(title)}</title>
<style>${style}</style>
${isSilent ? '' : `<script>${script}</script>`}
<header>${escapeText(site)}</header>
<main><h1>${escapeText(title)}</h1>${content}</main>
</html>`)

/** Returns the content of a page: a picture, a text and a button. When the button is pressed, `answer` replaces it. */
export const introduction = (picture: string, text: string, button: string, answer: string) =>
  `<img src="${escapeText(picture)}" alt="">
  <p>${escapeText(text)}</p>
  <div role="status"><button class="main" value="${escapeText(answer)}" onclick="this.parentNode.textContent = this.value">
    ${escapeText(button)}</button></div>`
