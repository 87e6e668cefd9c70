import { Fragment } from 'react'

import { lazyScreen } from '../lazyScreen'
import type { HtmlContentProps } from './HtmlContent'

/**
 * Renders HTML. The source need not be trusted, because scripts and unsafe links are removed. The parser is only loaded
 * when it is needed.
 */
export const RumoraRenderHtml = lazyScreen<HtmlContentProps>(() => import('./HtmlContent'), Fragment, Fragment)
