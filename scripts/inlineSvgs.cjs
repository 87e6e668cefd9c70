const worker = require(require('expo/metro-config').unstable_transformerPath)

/** The largest SVG to inline, in bytes. Logos and icons are smaller, illustrations are larger. */
const MAX_SIZE = 1000

/** Inlines small SVGs into the bundle of the browser app, so that they show at once, even offline. */
exports.transform = (config, root, name, data, options) => {
  const isInlined = options.platform === 'web' && name.endsWith('.svg') && data.length < MAX_SIZE
  if (!isInlined) return worker.transform(config, root, name, data, options)
  const uri = `data:image/svg+xml,${encodeURIComponent(data)}`
  // In the browser app an imported image is an object. A string would be taken for the URL of a remote image.
  const script = `export default { uri: ${JSON.stringify(uri)}, toString() { return this.uri } }`
  return worker.transform(config, root, name, Buffer.from(script), { ...options, type: 'module' })
}
