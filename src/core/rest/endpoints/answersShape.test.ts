/*
 * Turns the code that reads answers into short hashes and holds them against a stored snapshot.
 * The source files are parsed once into an index of their top-level names. For a property whose
 * value is a build.query call, the answer type and the reading functions are then gathered, along
 * with the declarations they reach by name, and the joined text is hashed. ANSWERS_SHAPE stands in
 * the same snapshot, so a change of either the readers or the number fails the test until the
 * snapshot is renewed.
 */
import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { parseSync } from '@babel/core'
import { ANSWERS_SHAPE } from './answersShape'

/** As the parser gives it. */
type Node = { type: string | { label: string }; start: number; end: number; [part: string]: unknown }
type File = { path: string; declared: Map<string, Node>; imported: Set<string>; tokens: Node[]; program: Node }
/**
 * A node travels with its file, since the names used in it are looked up from there.
 */
type Place = { file: File; node: Node }

const isNode = (value: unknown): value is Node => typeof (value as Node | null)?.start === 'number'
const nameOf = (node: unknown) => (node as { name?: string } | undefined)?.name ?? ''

function* within(node: Node): Generator<Node> {
  yield node
  for (const [part, value] of Object.entries(node)) {
    // The name of a field isn't that of a function or type.
    if ((part === 'property' || part === 'key') && !node.computed) continue
    // A node's loc has a start too, but as an object and not a number, so the walk passes it by.
    for (const inner of [value].flat()) if (isNode(inner)) yield* within(inner)
  }
}

/** What a function loads only when it needs it. */
const loadedLater = ({ id, init }: Node): Node[] => {
  // Meant for const { a: b } = await import(...): the awaited call has Import as its callee, and
  // b, the local name, is what counts. Other nodes give an empty list.
  const { argument } = (init ?? {}) as { argument?: { callee?: Node } }
  const isImport = argument?.callee?.type === 'Import'
  return isImport ? ((id as { properties?: Node[] }).properties ?? []).map(({ value }) => value as Node) : []
}

function read(path: string): File {
  const parserOpts = { plugins: ['typescript' as const], tokens: true }
  const { program, tokens } = parseSync(readFileSync(path, 'utf8'), {
    configFile: false,
    babelrc: false,
    parserOpts,
  }) as unknown as { program: Node & { body: Node[] }; tokens: Node[] }
  // An exported declaration is taken out of its export, and a const statement is then split into
  // its declarators. Destructured ones have a pattern instead of a name and drop out of the index.
  const statements = program.body.map((node) => (isNode(node.declaration) ? node.declaration : node))
  const declared = statements.flatMap((node) => (node.declarations as Node[] | undefined) ?? [node])
  const imported = statements.flatMap((node) => (node.type === 'ImportDeclaration' ? (node.specifiers as Node[]) : []))
  return {
    path,
    program,
    declared: new Map(declared.filter(({ id }) => nameOf(id)).map((node) => [nameOf(node.id), node])),
    imported: new Set(
      [...imported.map(({ local }) => local), ...[...within(program)].flatMap(loadedLater)].map(nameOf),
    ),
    tokens: tokens.filter(({ type }) => typeof type === 'object'),
  }
}

const files = ['core/rest', 'model', 'content/search']
  .flatMap((folder) =>
    readdirSync(`src/${folder}`, { recursive: true, encoding: 'utf8' }).map((path) => `src/${folder}/${path}`),
  )
  .filter((path) => /\.ts$/.test(path) && !/\.test\.ts$|fakeService/.test(path))
  .sort()
  .map(read)

/**
 * A file's own declaration wins over an import. An imported name is looked for in all indexed
 * files without following the import's path, so two files that declare it both count. Names of
 * libraries find nothing.
 */
const find = (file: File, name: string): Place[] => {
  const sources = file.declared.has(name) ? [file] : file.imported.has(name) ? files : []
  return sources.flatMap((source) => {
    const node = source.declared.get(name)
    return node ? { file: source, node } : []
  })
}

/** Without comments, spaces and the commas that only formatting sets. */
const textOf = ({ file, node }: Place) =>
  file.tokens
    .filter(({ start, end }) => start >= node.start && end <= node.end)
    .map(({ value, type }) => String(value ?? (type as { label: string }).label))
    .join(' ')
    .replace(/ , (?=[)\]}>])/g, ' ')

/** Code together with all functions and types that it makes use of. */
function allOf(first: Place[]): string {
  // Noting a place before walking into it ends the recursion when two types refer to each other.
  const places = new Map<Node, Place>()
  const add = (place: Place) => {
    if (places.has(place.node)) return
    places.set(place.node, place)
    for (const node of within(place.node)) for (const used of find(place.file, nameOf(node))) add(used)
  }
  first.forEach(add)
  // Sorted, so that the order in which the pieces were reached doesn't alter the hash.
  return [...places.values()].map(textOf).sort().join('\n')
}

const isQuery = ({ type, callee }: Node) =>
  type === 'CallExpression' &&
  nameOf((callee as Node).object) === 'build' &&
  nameOf((callee as Node).property) === 'query'

const READING = ['transformResponse', 'queryFn']

const readers = files.flatMap((file) =>
  [...within(file.program)].flatMap((property) => {
    const query = property.value
    if (!isNode(query) || !isQuery(query)) return []
    const [options] = query.arguments as [{ properties: Node[] }]
    const [answer] = ((query.typeParameters as Node | undefined)?.params as Node[] | undefined) ?? []
    // Only what shapes the stored answer counts: a changed url or tag leaves the hash as it was.
    const reading = options.properties.filter(({ key }) => READING.includes(nameOf(key)))
    const text = allOf([...(answer ? [answer] : []), ...reading].map((node) => ({ file, node })))
    return [[nameOf(property.key), createHash('sha1').update(text).digest('hex').slice(0, 8)]]
  }),
)

test('answers that devices have stored still fit the code that reads them', () => {
  // An answer changed? Raise ANSWERS_SHAPE, unless the new code can use what the old one stored. A new one needs nothing.
  // Then note it down: npm run unit answersShape -- -u
  expect({ ANSWERS_SHAPE, ...Object.fromEntries(readers) }).toMatchSnapshot()
})
