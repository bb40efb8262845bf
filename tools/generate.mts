// Writes every `*.generated.*` file: the types of `schema/` and of the operations beside the features, the script of
// the service's web pages, and the addresses that a build takes unless told.
import { existsSync, mkdirSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, relative } from 'node:path';
import { codegen } from '@graphql-codegen/core';
import * as typescript from '@graphql-codegen/typescript';
import * as operations from '@graphql-codegen/typescript-operations';
import * as resolvers from '@graphql-codegen/typescript-resolvers';
import { buildSync } from 'esbuild';
import {
  Kind,
  NoUnusedFragmentsRule,
  Source,
  buildASTSchema,
  concatAST,
  isAbstractType,
  isExecutableDefinitionNode,
  parse,
  print,
  specifiedRules,
  validate,
  visit,
  type DocumentNode,
  type ExecutableDefinitionNode,
} from 'graphql';
import * as mocks from 'graphql-codegen-typescript-mock-data';
import { DefaultPorts, localDeployment } from '../service/src/deployment';

/**
 * Named once because the mock data must import its types from the very file written here.
 */
const SchemaTypes = 'src/identity/schema.generated.ts';

/**
 * Forward slashes and sorting make the order, and so the generated text, the same on each system.
 */
const filesIn = (folder: string, ending: string) =>
  readdirSync(folder, { recursive: true })
    .map((name) => `${folder}/${String(name).replaceAll('\\', '/')}`)
    .filter((path) => path.endsWith(ending))
    .sort();

/**
 * The location doubles as the source name, so a syntax or validation error points to its file.
 */
const readDocuments = (folder: string) =>
  filesIn(folder, '.graphql').map((location) => ({
    location,
    document: parse(new Source(readFileSync(location, 'utf8'), location)),
  }));

const schema = concatAST(readDocuments('schema').map((file) => file.document));
const schemaAst = buildASTSchema(schema);
const documents = readDocuments('src');
/**
 * Joined into one document so that an operation can spread a fragment kept in another file.
 */
const allOperations = concatAST(documents.map((file) => file.document));
const fragments = allOperations.definitions.filter((node) => node.kind === Kind.FRAGMENT_DEFINITION);

/**
 * Unused fragments are allowed, because each fragment is also exported as a document of its own.
 * Any other error ends the run here, before a file is written.
 */
const errors = validate(
  schemaAst,
  allOperations,
  specifiedRules.filter((rule) => rule !== NoUnusedFragmentsRule),
);
if (errors.length > 0) {
  console.error(errors.map(String).join('\n\n'));
  process.exit(1);
}

/**
 * Collects a definition and the fragments it reaches, directly or through other fragments, with
 * the definition first. The shared set holds each one once and also ends the recursion when two
 * paths lead to the same fragment.
 */
function withFragments(definition: ExecutableDefinitionNode, found = new Set<ExecutableDefinitionNode>()) {
  if (!found.has(definition)) {
    found.add(definition);
    visit(definition, {
      FragmentSpread({ name }) {
        // The fragment is known to exist, since validation has already refused spreads of unknown
        // names.
        withFragments(
          fragments.find((fragment) => fragment.name.value === name.value)!,
          found,
        );
      },
    });
  }
  return [...found];
}

const capitalized = (text: string) => text[0]!.toUpperCase() + text.slice(1);

/** `MyLibraryQuery` names both the document and its result; a fragment's document ends in `Definition`. */
function documentConstant(definition: ExecutableDefinitionNode) {
  const isFragment = definition.kind === Kind.FRAGMENT_DEFINITION;
  const suffix = isFragment ? 'Fragment' : capitalized(definition.operation);
  const own = capitalized(definition.name!.value);
  // The suffix is not doubled: the queries `myLibrary` and `myLibraryQuery` both become
  // `MyLibraryQuery`. This has to agree with `dedupeOperationSuffix` below, because the constant
  // refers to the type of that name.
  const type = own.endsWith(suffix) ? own : own + suffix;
  const document = { kind: Kind.DOCUMENT, definitions: withFragments(definition) };
  // Source positions are left out, which keeps the text small and stops it changing when a
  // definition merely moves within its file.
  const json = JSON.stringify(document, (key, value: unknown) => (key === 'loc' ? undefined : value));
  return isFragment
    ? `export const ${type}Definition = ${json} as unknown as TypedDocumentNode<${type}>;`
    : `export const ${type} = ${json} as unknown as TypedDocumentNode<${type}, ${type}Variables>;`;
}

/**
 * Paths produced in this run; the cleanup at the end deletes generated files under `src` that are
 * not among them.
 */
const written = new Set<string>();

/** An unchanged file is left alone, so that bundler and type checker keep what they know. */
function write(path: string, text: string) {
  // Recorded even if the text is unchanged, or the cleanup would delete a file that is still
  // current.
  written.add(path);
  mkdirSync(dirname(path), { recursive: true });
  if (!existsSync(path) || readFileSync(path, 'utf8') !== text) writeFileSync(path, text);
}

/**
 * Runs the plugins over the schema and, if given, one document. The caller's `config` is spread
 * last, so it can override a shared option, as the service's types do with `avoidOptionals`.
 * Documents are not validated again, because that was done above for all of them together.
 */
const generate = (
  filename: string,
  plugins: Record<string, object>[],
  config = {},
  document?: DocumentNode,
) =>
  codegen({
    schema,
    schemaAst,
    filename,
    plugins,
    documents: document ? [{ location: filename, document }] : [],
    skipDocumentsValidation: true,
    pluginMap: { typescript, operations, resolvers, mocks } as never,
    config: {
      enumsAsConst: true,
      sort: false,
      dedupeOperationSuffix: true,
      avoidOptionals: { field: true },
      scalars: { DateTime: 'string', PaginationAmount: 'number' },
      ...config,
    },
  });

async function writeOperations({ location, document }: (typeof documents)[number]) {
  // The result lies beside its source: `library.graphql` gives `library.generated.ts`.
  const path = location.replace(/\.graphql$/, '.generated.ts');
  // Fragments of other files are passed as external, so the plugin can resolve spreads of them
  // without declaring their types again. Comparing by identity works because `concatAST` keeps the
  // same nodes.
  const externalFragments = fragments
    .filter((node) => !document.definitions.includes(node))
    .map((node) => ({
      node,
      name: node.name.value,
      onType: node.typeCondition.name.value,
      isExternal: true,
    }));
  const types = await generate(path, [{ operations: {} }], { externalFragments }, document);
  const constants = document.definitions.filter(isExecutableDefinitionNode).map(documentConstant);
  // The type import comes first, then the types, then the constants that refer to both.
  write(path, ["import type { TypedDocumentNode } from '@apollo/client';", types, ...constants].join('\n'));
}

const writeGenerated = async (path: string, plugins: Record<string, object>[], config = {}) =>
  write(path, await generate(path, plugins, config));

await writeGenerated(SchemaTypes, [{ typescript: {} }]);
await writeGenerated('service/src/schema.generated.ts', [{ typescript: {} }, { resolvers: {} }], {
  avoidOptionals: false,
});
// `relative` turns the path of the schema types into `../identity/schema.generated.ts`, as seen
// from the folder of the mocks.
await writeGenerated('src/devtools/schemaMocks.generated.ts', [
  {
    mocks: {
      typesFile: relative('src/devtools', SchemaTypes).replaceAll('\\', '/'),
      addTypename: true,
      terminateCircularRelationships: true,
      generateLibrary: 'casual',
      scalars: { DateTime: { generator: 'word' } },
      // The other samples follow from the names of type and field, so they stay when the schema grows.
      fieldGeneration: {
        AudioInfo: { duration: '4841' },
        AssetPermissions: { canDelete: 'false', canMaster: 'false', canRelease: 'true' },
      },
    },
  },
]);
/**
 * Maps each interface and union to the names of the object types that can stand for it.
 */
const possibleTypes = Object.values(schemaAst.getTypeMap())
  .filter(isAbstractType)
  .map((type) => [type.name, schemaAst.getPossibleTypes(type).map(({ name }) => name)]);
write(
  'src/devtools/possibleTypes.generated.ts',
  `export const possibleTypes: Record<string, string[]> = ${JSON.stringify(Object.fromEntries(possibleTypes))};\n`,
);
// The files can be written side by side, since each document has a path of its own.
await Promise.all(documents.map(writeOperations));
write(
  'service/src/typeDefs.generated.ts',
  `export const typeDefs: string = ${JSON.stringify(print(schema))};\n`,
);
/**
 * Bundles the page script in memory as one self-contained text whose exports hang on the global
 * `tavro`; `write: false` keeps esbuild from making a file of its own.
 */
const [bridge] = buildSync({
  entryPoints: ['service/src/features/webapp/browser/bridge.ts'],
  bundle: true,
  globalName: 'tavro',
  write: false,
}).outputFiles;
// `JSON.stringify` escapes quotes and line breaks, so the whole script fits in one string literal.
write(
  'service/src/features/webapp/bridge.generated.ts',
  `export const bridgeScript: string = ${JSON.stringify(bridge!.text)};\n`,
);
write(
  'deployment.generated.json',
  JSON.stringify(
    localDeployment(`http://localhost:${DefaultPorts.service}`, `http://localhost:${DefaultPorts.webapp}`),
  ),
);

// Removes what an earlier run left for a `.graphql` file since deleted or renamed. It must stay
// last: before the writes above, `written` would lack files that are still wanted.
for (const path of filesIn('src', '.generated.ts')) if (!written.has(path)) rmSync(path);
