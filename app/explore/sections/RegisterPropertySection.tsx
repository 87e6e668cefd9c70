import { StyleSheet } from 'react-native'

import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { brandPage } from '@/core/links/urls'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import refer from '@/images/explore/refer-owner.svg'
import register from '@/images/explore/register-property.svg'
import { engagement } from '@/platform/engagement'
import { firebase } from '@/platform/firebase'

import { CardRow } from '../lists/CardRow'
import { SectionTitle } from '../lists/SectionTitle'
import { Banner } from './Banner'

const ownerPages = [
  {
    _id: 'register',
    picture: register,
    background: '#2F7F76',
    title: 'account.menu.registerProp',
    path: 'partner',
    event: 'hp_supply_section_daftar_property',
  },
  {
    _id: 'reference',
    picture: refer,
    background: '#D9762B',
    title: 'account.menu.referOwner',
    path: 'rpm/refer-owner',
    event: 'hp_supply_section_refer_property',
  },
] as const

/** Banners for owners who want to rent out a home. */
export default function RegisterPropertySection() {
  const t = useTexts()

  function open({ _id: type, title, path, event }: (typeof ownerPages)[number]) {
    if (!NavigationService.canRun('navigate')) return
    engagement.trackEvent(event)
    firebase.analytics().logEvent('click_register_property', { screen_name: 'explore', type })
    NavigationService.navigate('rumoraWebView', { title: t(title), webViewURL: brandPage(path) })
  }

  return (
    <>
      <SectionTitle title={t('explore.registerYourProp')} />
      <CardRow
        items={[...ownerPages]}
        renderCard={page => (
          <Banner
            picture={page.picture}
            background={page.background}
            title={t(page.title)}
            onPress={() => open(page)}
            accessibilityLabel={`registerYourProp-card-${page._id}`}
          >
            <RumoraText size={18} bold style={styles.title}>
              {t(page.title)}
            </RumoraText>
          </Banner>
        )}
      />
    </>
  )
}

const styles = StyleSheet.create({
  title: { width: 150, marginTop: 40, marginLeft: Layout.mediumMargin, color: Colors.white },
})
