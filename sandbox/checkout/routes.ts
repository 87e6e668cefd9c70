import { findOne } from '../core/collection'
import { text } from '../core/form'
import { route, success } from '../core/route'
import { banks, terms } from './records'

route('GET', 'api', 'banks', { key: 'app', 'section?': text }, () => success(banks))

route('GET', 'api', 'globalVariables/getbyCode/:code', { key: 'app' }, ({ params, origin }) =>
  success({ pdfUrl: `${origin}/files/${findOne(terms, { code: params.code }).file}` }),
)
