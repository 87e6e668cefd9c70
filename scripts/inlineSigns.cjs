const worker = require(require('expo/metro-config').unstable_transformerPath)

/** The largest drawing to put into the script, in bytes. Logos and icons are smaller, illustrations are larger. */
const MAX_SIZE = 1000

/** Puts small drawings into the script of the browser app, so that they appear at once and also offline. */
exports.transform = (config, root, name, data, options) => {
  const isSign = options.platform === 'web' && name.endsWith('.svg') && data.length < MAX_SIZE
  if (!isSign) return worker.transform(config, root, name, data, options)
  const address = `data:image/svg+xml,${encodeURIComponent(data)}`
  // The app's own pictures are objects in the browser. A plain text would be taken for an address on the web.
  const script = `export default { uri: ${JSON.stringify(address)}, toString() { return this.uri } }`
  return worker.transform(config, root, name, Buffer.from(script), { ...options, type: 'module' })
}
