import type { APIRequestContext, Page } from '@playwright/test'

/** Serves the app's own files even while the browser is offline, as if the app were installed. */
export const keepAppFiles = (page: Page, request: APIRequestContext) =>
  page.route(/(\/|[.](js|svg|png|ttf))$/, async route =>
    route.fulfill({ response: await request.get(route.request().url()) }),
  )
