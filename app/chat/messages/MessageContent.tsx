import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { RumoraPressable } from '@/components/buttons/RumoraPressable'
import { TextLink } from '@/components/buttons/TextLink'
import { generateTestLabel } from '@/components/generateTestLabel'
import { Icon } from '@/components/Icon'
import { Colors, Layout } from '@/components/looks/StyleConstants'
import { RumoraText } from '@/components/RumoraText'
import { openLink } from '@/core/links/link'
import { useTexts } from '@/core/texts/i18n'
import { copy } from '@/platform/clipboard'
import { Picture } from '@/platform/picture'

import { findLinks, secure } from './messageText'

/** How long "Copied!" is shown, in milliseconds. */
const TIP_TIME = 1000

/** The text of a message with its links. A long press copies it. */
export function TextItem({ message }: { message: string }) {
  const t = useTexts()
  const [copies, setCopies] = useState(0)
  useEffect(() => {
    if (copies === 0) return
    const timer = setTimeout(() => setCopies(0), TIP_TIME)
    return () => clearTimeout(timer)
  }, [copies])

  async function copyMessage() {
    if (await copy(message)) setCopies(count => count + 1)
  }

  return (
    <View>
      <RumoraText style={styles.text} onLongPress={() => void copyMessage()}>
        {findLinks(message).map(({ text, url }, index) =>
          url === undefined ? (
            text
          ) : (
            <TextLink key={index} url={url} onPress={() => openLink(url)} style={styles.link}>
              {text}
            </TextLink>
          ),
        )}
      </RumoraText>
      {copies > 0 && (
        <View role="status" style={styles.tip}>
          <RumoraText size={12} style={styles.tipText}>
            {t('chat.copied')}
          </RumoraText>
        </View>
      )}
    </View>
  )
}

/** The greatest width and height of a picture in a message. */
const IMAGE_SIZE = 160

/** Scales a picture down to `IMAGE_SIZE`. Smaller pictures keep their size. */
function scaledDown({ width, height }: { width: number; height: number }) {
  const scale = Math.min(1, IMAGE_SIZE / width, IMAGE_SIZE / height)
  return { width: Math.round(width * scale), height: Math.round(height * scale) }
}

export function ImageItem({ url, onPress }: { url: string; onPress?: () => void }) {
  const t = useTexts()
  const [size, setSize] = useState({ width: 100, height: 100 })
  return (
    <RumoraPressable
      {...generateTestLabel('chat-image')}
      role="img"
      aria-label={t('chat.photo')}
      onPress={onPress}
      pressedOpacity={1}
    >
      <Picture
        source={secure(url)}
        contentFit="contain"
        onLoad={natural => natural.width > 0 && natural.height > 0 && setSize(scaledDown(natural))}
        style={[styles.image, size]}
      />
    </RumoraPressable>
  )
}

export function FileItem({ name }: { name: string }) {
  return (
    <View style={styles.file}>
      <Icon name="document-outline" size={16} color={Colors.rumoraDarkgray} />
      <RumoraText style={styles.text}>{name.length > 13 ? `${name.slice(0, 10)}...` : name}</RumoraText>
    </View>
  )
}

const styles = StyleSheet.create({
  text: { fontSize: 15, lineHeight: 20, color: Colors.rumoraDarkergray },
  link: { color: Colors.facebookBlue },
  tip: {
    position: 'absolute',
    top: -Layout.baseIconSize,
    alignSelf: 'center',
    paddingVertical: Layout.tinyMargin,
    paddingHorizontal: Layout.smallMargin,
    borderRadius: Layout.baseRadius,
    backgroundColor: Colors.black,
  },
  tipText: { color: Colors.white },
  image: { borderRadius: Layout.baseRadius },
  file: { flexDirection: 'row', alignItems: 'center', gap: Layout.tinyMargin },
})
