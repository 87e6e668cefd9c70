import { StyleSheet } from 'react-native'

import { RumoraButton } from '@/components/buttons/RumoraButton'
import { ListRow } from '@/components/lists/ListRow'
import { Layout } from '@/components/looks/StyleConstants'
import { ModalBox } from '@/components/overlays/ModalBox'
import { RumoraText } from '@/components/RumoraText'
import { useTexts } from '@/core/texts/i18n'
import type { AudioDevice } from '@/platform/voiceCalls'

interface AudioDeviceSelectModalProps {
  isOpen: boolean
  onClose: () => void
  devices: AudioDevice[]
  current?: AudioDevice
  onSelect: (device: AudioDevice) => void
}

export function AudioDeviceSelectModal({ isOpen, onClose, devices, current, onSelect }: AudioDeviceSelectModalProps) {
  const t = useTexts()
  return (
    <ModalBox isOpen={isOpen} onClose={onClose} aria-label={t('call.selectDevice')} style={styles.box}>
      <RumoraText role="heading" size={16} bold style={styles.title}>
        {t('call.selectDevice')}
      </RumoraText>
      {devices.map(device => (
        <ListRow
          key={device}
          text={t(`audioDevices.${device}`)}
          isChosen={device === current}
          onPress={() => {
            onSelect(device)
            onClose()
          }}
          accessibilityLabel={`${device}-option`}
        />
      ))}
      <RumoraButton type="text" caption={t('common.close')} onPress={onClose} accessibilityLabel="close-button" />
    </ModalBox>
  )
}

const styles = StyleSheet.create({
  box: { paddingBottom: Layout.baseMargin },
  title: { padding: Layout.baseMargin, textAlign: 'center' },
})
