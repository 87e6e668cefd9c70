import { Fragment } from 'react'

import { lazyScreen } from '../lazyScreen'
import type { HtmlContentProps } from './HtmlContent'

/**
 * Renders HTML, even from untrusted sources, because scripts and unsafe links are removed. The parser is loaded when it
 * is first needed.
 */
export const RumoraRenderHtml = lazyScreen<HtmlContentProps>(() => import('./HtmlContent'), Fragment, Fragment)
