import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraImage } from '@/components/RumoraImage'
import { RumoraText } from '@/components/RumoraText'
import { NavigationService } from '@/core/navigation'
import { useTexts } from '@/core/texts/i18n'
import pointIcon from '@/images/point-icon.svg'
import profilePicture from '@/images/profile-picture.svg'

interface MemberHeaderProps {
  name?: string
  email?: string
  point: number
}

/** The name and e-mail address of the user, with links to the profile and the points. */
export function MemberHeader({ name, email, point }: MemberHeaderProps) {
  const t = useTexts()
  return (
    <View style={styles.header}>
      <View style={styles.person}>
        <RumoraImage source={profilePicture} style={styles.picture} />
        <View style={styles.names}>
          <RumoraText size={16} bold numberOfLines={2}>
            {name}
          </RumoraText>
          <RumoraText size={14} numberOfLines={1} style={styles.email}>
            {email}
          </RumoraText>
          <RumoraPressable
            onPress={() => NavigationService.navigate('editProfile')}
            style={styles.edit}
            {...generateTestLabel('edit-profile-button')}
          >
            <RumoraText size={14} bold style={styles.red}>
              {t('account.edit')}
            </RumoraText>
          </RumoraPressable>
        </View>
      </View>
      <RumoraPressable
        onPress={() => NavigationService.navigate('rumoraPoint', { screen: 'rumoraPointScreen' })}
        style={styles.points}
        {...generateTestLabel('rumora-point-button')}
      >
        <RumoraImage source={pointIcon} style={styles.coin} />
        <View style={styles.names}>
          <RumoraText size={14}>{t('common.point')}</RumoraText>
          <RumoraText size={16} bold style={styles.red}>
            {t('account.balance', { point })}
          </RumoraText>
        </View>
        <Icon name="chevron-forward" size={Layout.tinyIconSize} color={Colors.dimgray} />
      </RumoraPressable>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { padding: Layout.baseMargin, borderBottomWidth: 1, borderColor: Colors.lightGray },
  person: { flexDirection: 'row', gap: Layout.baseMargin },
  picture: { width: 60, height: 60 },
  names: { flex: 1 },
  email: { color: Colors.dimgray },
  edit: { alignSelf: 'flex-start', justifyContent: 'center', height: Layout.controlHeight, marginTop: -5 },
  red: { color: Colors.rumoraDarkred },
  points: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Layout.baseMargin,
    height: 65,
    marginTop: Layout.tinyMargin,
    paddingHorizontal: Layout.baseMargin,
    borderWidth: 1,
    borderColor: Colors.lightGray,
    borderRadius: Layout.mediumRadius,
  },
  coin: { width: 35, height: 35 },
})
