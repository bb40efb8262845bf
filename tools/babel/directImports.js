// Metro bundles all that an index file names. These two packages are large and the application uses a
// tenth of them, so an import from their index is turned into one from the file that holds the name.
const { readFileSync } = require('node:fs');
const { posix } = require('node:path');

const read = (path) => readFileSync(`${__dirname}/../../node_modules/${path}`, 'utf8').replace(/\/\/.*/g, '');

/** Exported name to the file it comes from, following index files to their end. */
function exportsOf(indexFile) {
  return [...read(indexFile).matchAll(/export \{([^}]+)\} from '(.+)'/g)].flatMap(([, names, source]) => {
    const file = posix.join(posix.dirname(indexFile), source);
    if (file.endsWith('/index.mjs')) return exportsOf(file);
    const specifier = file.replace('/dist/esm/', '/').replace(/\.mjs$/, '');
    return names.split(',').map((name) => [name.trim(), specifier]);
  });
}

const Homes = new Map([
  ['graphql', new Map(exportsOf('graphql/index.mjs'))],
  ['rxjs', new Map(exportsOf('rxjs/dist/esm/index.js'))],
]);

module.exports = ({ types }) => {
  function redirect(path, nameOf, declare) {
    const { source, specifiers } = path.node;
    const homes = Homes.get(source?.value);
    if (!homes || specifiers.length === 0 || !specifiers.every((each) => homes.has(nameOf(each)))) return;
    path.replaceWithMultiple(
      specifiers.map((each) => declare([each], types.stringLiteral(homes.get(nameOf(each))))),
    );
  }
  return {
    visitor: {
      ImportDeclaration: (path) => redirect(path, (each) => each.imported?.name, types.importDeclaration),
      ExportNamedDeclaration: (path) =>
        redirect(
          path,
          (each) => each.local?.name,
          (...parts) => types.exportNamedDeclaration(null, ...parts),
        ),
    },
  };
};
