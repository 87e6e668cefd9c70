import { refusal, route, success } from '../core/route'
import { banks, terms } from './records'

route('GET', 'api', 'banks', { key: 'app' }, () => success(banks))

route('GET', 'api', 'globalVariables/getbyCode/:code', { key: 'app' }, ({ params, origin }) => {
  const document = terms.find(({ code }) => code === params.code)
  return document ? success({ pdfUrl: `${origin}/files/${document.file}` }) : refusal('There is no such document')
})
