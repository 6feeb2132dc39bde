/** Leaving out unused code overlooks names that are exported while an object is taken apart; this lists them apart. */
const listExportedNames = ({ types }) => ({
  visitor: {
    ExportNamedDeclaration(path) {
      const { declaration } = path.node
      if (!types.isVariableDeclaration(declaration)) return
      if (declaration.declarations.every(({ id }) => types.isIdentifier(id))) return
      const names = Object.keys(types.getBindingIdentifiers(declaration)).map((name) => types.identifier(name))
      const list = types.exportNamedDeclaration(
        null,
        names.map((name) => types.exportSpecifier(name, name)),
      )
      path.replaceWithMultiple([declaration, list])
    },
  },
})

/**
 * The plugin lengthens a list in its own options with every file it reads. They are part of the name under which tests
 * keep a file's compiled form, so none would ever be found again; here the list stays as it is first written.
 */
function workletOptions(options) {
  let forwarded
  return Object.defineProperty(options, 'importForwarding', {
    get: () => forwarded,
    set: (list) => {
      forwarded ??= list
    },
  })
}

module.exports = (api) => {
  // Browsers run worklets as they are; only phones need their source beside them.
  const isWeb = api.caller((caller) => caller?.platform === 'web')
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [listExportedNames, ['react-native-worklets/plugin', workletOptions({ omitNativeOnlyData: isWeb })]],
    // Tests run as CommonJS, where what loads later is required like the rest.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  }
}
