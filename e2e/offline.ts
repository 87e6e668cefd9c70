import type { APIRequestContext, Page } from '@playwright/test'

/** Serves the app's own files without a network, as on a phone where they are installed. */
export const keepAppFiles = (page: Page, request: APIRequestContext) =>
  page.route(/(\/|[.](js|svg|png|ttf))$/, async route =>
    route.fulfill({ response: await request.get(route.request().url()) }),
  )
