const worker = require('@expo/metro-config/build/transform-worker/transform-worker')

/** In bytes. The logo and the signs of a card are smaller, illustrations are not. */
const MAX_SIZE = 1000

/** In the browser small drawings come with the script: nothing pops in, and none is missing offline. */
exports.transform = (config, root, name, data, options) => {
  const isSign = options.platform === 'web' && name.endsWith('.svg') && data.length < MAX_SIZE
  if (!isSign) return worker.transform(config, root, name, data, options)
  const address = `data:image/svg+xml,${encodeURIComponent(data)}`
  const script = Buffer.from(`export default ${JSON.stringify(address)}`)
  return worker.transform(config, root, name, script, { ...options, type: 'module' })
}

exports.getCacheKey = worker.getCacheKey
