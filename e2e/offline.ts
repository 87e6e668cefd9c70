import type { APIRequestContext, Page } from '@playwright/test'

/** Lets the page find the app itself without a network, as it lies on a device. */
export const keepAppFiles = (page: Page, request: APIRequestContext) =>
  page.route(/(\/|[.](js|svg|png|ttf))$/, async route =>
    route.fulfill({ response: await request.get(route.request().url()) }),
  )
