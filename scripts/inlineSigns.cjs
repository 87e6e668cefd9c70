const worker = require(require('expo/metro-config').unstable_transformerPath)

/** In bytes. The logo and the signs of a card are smaller, illustrations are not. */
const MAX_SIZE = 1000

/** Puts small drawings into the script of the browser app, so that they appear at once and also offline. */
exports.transform = (config, root, name, data, options) => {
  const isSign = options.platform === 'web' && name.endsWith('.svg') && data.length < MAX_SIZE
  if (!isSign) return worker.transform(config, root, name, data, options)
  const address = `data:image/svg+xml,${encodeURIComponent(data)}`
  // In the form of all pictures there: only an address from outside is a text.
  const script = `export default { uri: ${JSON.stringify(address)}, toString() { return this.uri } }`
  return worker.transform(config, root, name, Buffer.from(script), { ...options, type: 'module' })
}
