import { Fragment } from 'react'

import { lazyScreen } from '../lazyScreen'
import type { HtmlContentProps } from './HtmlContent'

/** Draws a text with HTML, which can come from any source. The parser is loaded at the first use. */
export const RumoraRenderHtml = lazyScreen<HtmlContentProps>(() => import('./HtmlContent'), Fragment, Fragment)
