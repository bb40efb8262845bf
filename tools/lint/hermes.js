// The phone's engine lacks these. The browser and Jest have them, so nothing but lint would notice.
const Statics = new Set(['Object.groupBy', 'Map.groupBy', 'Array.fromAsync', 'Iterator.from']);
const Globals = new Set(['crypto', 'FinalizationRegistry']);
const IteratorMakers = new Set(['keys', 'values', 'entries', 'matchAll']);
const IteratorHelpers = new Set(
  'map filter take drop flatMap reduce toArray forEach some every find'.split(' '),
);

const isIterator = ({ type, callee }) =>
  type === 'CallExpression' && IteratorMakers.has(callee.property?.name) && callee.object.name !== 'Object';

/** The name of what a member expression asks for and Hermes lacks, or nothing. */
function lackedBy({ object, property: { name } }) {
  if (Statics.has(`${object.name}.${name}`)) return `${object.name}.${name}`;
  if (Globals.has(object.name)) return object.name;
  if (object.name === 'globalThis' && Globals.has(name)) return name;
  if (name === 'toSorted') return name;
  return IteratorHelpers.has(name) && isIterator(object) ? `${name} on an iterator` : undefined;
}

const runsOnPhone = (file) => !/\.(web|test)\.tsx?$|^(testing|webPages)\/|\/analytics\/loaders\//.test(file);

function checkForHermes(file, report) {
  if (!runsOnPhone(file)) return {};
  const refuse = (node, name) =>
    name && report({ node, message: `The phone's engine, Hermes, has no ${name}.` });
  return {
    MemberExpression: (node) => refuse(node, lackedBy(node)),
    NewExpression: (node) => refuse(node, Globals.has(node.callee.name) && node.callee.name),
  };
}

module.exports = { checkForHermes };
