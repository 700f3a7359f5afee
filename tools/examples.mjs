// Type-checks the examples in docs/ as the files that they stand for.
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import ts from 'typescript'
import { root } from './packages.mjs'

/**
 * Maps full paths to the text that the compiler shall see there. A block counts only if its first
 * line is a comment with a path; if two name the same path, the later one holds.
 */
const files = new Map()
for (const name of readdirSync(join(root, 'docs')).filter((name) => name.endsWith('.md'))) {
  const text = readFileSync(join(root, 'docs', name), 'utf8')
  for (const [, path, code] of text.matchAll(/```tsx?\n\/\/ (\S+)\n([^]*?)```/g)) files.set(join(root, path), code)
}

/** What the text adds to files that are there. Whoever has built an example has added it already. */
function add(path, before, line) {
  // Starts from the text as already changed, so that the lines for carApi and tripApi both end up
  // in Api.ts. A missing anchor throws, which shows that the docs no longer fit the code.
  const file = join(root, path)
  const text = files.get(file) ?? readFileSync(file, 'utf8')
  if (!text.includes(before)) throw new Error(`${path} has no "${before}"`)
  if (!text.includes(line)) files.set(file, text.replace(before, `${line}\n${before}`))
}
add('src/service/Constants/approvalCodes.ts', 'Progress_STAMP:', "Progress_TRIP: 'AUDIT_TRIP',")
for (const name of ['carApi', 'tripApi']) {
  add('src/service/Api.ts', '...userApi,', `...${name},`)
  add('src/service/Api.ts', 'import { createApi }', `import { ${name} } from './endpoints/${name}'`)
}

/**
 * Taken out before the replacement, as the new functions fall back on them and would otherwise
 * call themselves.
 */
const { readFile, fileExists } = ts.sys
// Examples may lie in folders that don't exist on disk, so each folder is reported as present, or
// their imports might not be resolved.
Object.assign(ts.sys, {
  readFile: (file, encoding) => files.get(file) ?? readFile(file, encoding),
  fileExists: (file) => files.has(file) || fileExists(file),
  directoryExists: () => true,
})
const { config } = ts.readConfigFile(join(root, 'tsconfig.json'), ts.sys.readFile)
const { options, fileNames } = ts.parseJsonConfigFileContent(config, ts.sys, root)
const program = ts.createProgram([...fileNames, ...files.keys()], { ...options, incremental: false, noEmit: true })
/**
 * Only the files in the map are checked; the rest of the project is loaded for its types.
 */
const faults = [...files.keys()].flatMap((file) => program.getSemanticDiagnostics(program.getSourceFile(file)))
const names = { getCanonicalFileName: (name) => name, getCurrentDirectory: () => root, getNewLine: () => '\n' }
if (faults.length) throw new Error(ts.formatDiagnostics(faults, names))
