/** Jest loads no ES modules: there `import()` is answered by `require`. */
const importsByRequire = () => ({
  pre: (file) => file.set('@babel/plugin-proposal-dynamic-import', true),
})

module.exports = (api) => {
  api.cache(true)
  return { presets: ['babel-preset-expo'], env: { test: { plugins: [importsByRequire] } } }
}
