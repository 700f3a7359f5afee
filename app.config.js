const { withAppBuildGradle } = require('expo/config-plugins')

/** What `app.json` can't say: settings that each build takes from its environment. */
module.exports = ({ config }) => withFreshCode({ ...config, ...updatesOverTheAir(process.env) })

/** Whoever answers at the address runs code in the app: it runs none that the certificate doesn't vouch for. */
function updatesOverTheAir({ UPDATES_ADDRESS: url, UPDATES_CERTIFICATE: codeSigningCertificate }) {
  if (!url) return { updates: { enabled: false } }
  if (!codeSigningCertificate) throw new Error('UPDATES_ADDRESS needs UPDATES_CERTIFICATE: updates have to be signed.')
  return {
    // An update fits the version for which it was made.
    runtimeVersion: { policy: 'appVersion' },
    updates: {
      url,
      codeSigningCertificate,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    },
  }
}

const freshCode = `
// Settings are no file that is watched: without this, an app for another service would get the code of the one before.
tasks.configureEach { if (it.name ==~ /createBundle.*JsAndAssets/) it.outputs.upToDateWhen { false } }
`

/** Each Android build bundles the app anew. */
const withFreshCode = (config) =>
  withAppBuildGradle(config, (mod) => {
    if (!mod.modResults.contents.includes(freshCode)) mod.modResults.contents += freshCode
    return mod
  })
