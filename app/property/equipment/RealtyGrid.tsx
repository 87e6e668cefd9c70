import { StyleSheet, View } from 'react-native'

import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { useTexts, type PlainTextKey } from '@/core/texts/i18n'

import type { AccommodationPage } from '../selectors'

type RealtyInfo = NonNullable<AccommodationPage['realtyAdditionalInfo']>

/** Lists the facts about a house, such as its plot size and its water source. */
export function RealtyGrid({ info }: { info: RealtyInfo }) {
  const t = useTexts()
  return (
    <View>
      <View style={styles.rows}>
        {realtyRowsOf(info).map(([label, text]) => (
          <View key={label} style={styles.row}>
            <RumoraText style={styles.label}>{t(label)}</RumoraText>
            <RumoraText bold style={styles.value}>
              {text}
            </RumoraText>
          </View>
        ))}
      </View>
      <View style={styles.flags}>
        <Flag
          isOn={info.listrikSudahTerpasang}
          on="propPage.electricityInstalled"
          off="propPage.electricityNotInstalled"
        />
        <Flag isOn={info.airSudahTerpasang} on="propPage.waterInstalled" off="propPage.waterNotInstalled" />
      </View>
    </View>
  )
}

export function realtyRowsOf(info: RealtyInfo): [PlainTextKey, string][] {
  const { panjangTanah: length = 0, lebarTanah: width = 0 } = info
  const amount = (value: string | number = 0, unit = '') => (Number(value) > 0 ? `${value}${unit}` : '-')
  return [
    ['propPage.complexName', info.complexName || '-'],
    ['propPage.plotSize', amount(info.luasTanah, ' m2')],
    ['propPage.buildingSize', amount(info.luasBangunan, ' m2')],
    ['propPage.dimension', length > 0 && width > 0 ? `${length} m x ${width} m` : '-'],
    ['propPage.floor', amount(info.jumlahLantai)],
    ['propPage.ac', amount(info.jumlahAc)],
    ['propPage.wattage', amount(info.dayaListrik, ' watt')],
    ['propPage.waterSource', info.sumberAir || '-'],
    ['propPage.garage', amount(info.kapasitasGarasi)],
    ['propPage.carport', amount(info.kapasitasCarport)],
  ]
}

function Flag({ isOn = false, on, off }: { isOn?: boolean; on: PlainTextKey; off: PlainTextKey }) {
  const t = useTexts()
  return (
    <View style={styles.flag}>
      <Icon
        name={isOn ? 'checkmark-circle-outline' : 'close-circle-outline'}
        size={Layout.tinyIconSize}
        color={isOn ? Colors.green : Colors.dimgray}
      />
      <RumoraText size={12} style={styles.flagText}>
        {t(isOn ? on : off)}
      </RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: Layout.baseMargin, paddingBottom: Layout.smallMargin },
  row: { flexDirection: 'row', gap: Layout.smallMargin, minHeight: 30, alignItems: 'center' },
  label: { flex: 1, color: Colors.dimgray },
  value: { flex: 1, textAlign: 'right' },
  flags: {
    flexDirection: 'row',
    gap: Layout.smallMargin,
    padding: Layout.baseMargin,
    backgroundColor: Colors.lightergray,
  },
  flag: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin },
  flagText: { flex: 1 },
})
