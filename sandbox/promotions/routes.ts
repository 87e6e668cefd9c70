import { route, success } from '../core/route'
import { photoOf } from '../pictures/photo'
import { promotions } from './records'

// Open end: the pages of promotions and pushes come with the Promotions tab.
route('GET', 'api', 'promotions', { key: 'app' }, ({ origin }) =>
  success(
    promotions
      .filter(({ listed }) => listed)
      .map(({ _id, code, urlName, status, title }) => ({
        _id,
        title: title.id,
        title_en: title.en || undefined,
        status,
        link: `${origin}/rumora/special/${urlName}`,
        imageMobile: photoOf(origin, 'banner', code, title.id),
      })),
  ),
)
