const { relative } = require('node:path');
const { objectionTo } = require('./floors');
const { checkForHermes } = require('./hermes');

/** A rule for the files below `src`, which it gets by their path from there. */
const ruleOf = (visitorsFor) => ({
  meta: { type: 'problem' },
  create(context) {
    const file = relative(`${__dirname}/../../src`, context.filename).replaceAll('\\', '/');
    return file.startsWith('..') ? {} : visitorsFor(file, (problem) => context.report(problem));
  },
});

function checkFloors(file, report) {
  const check = (node) => {
    const message = typeof node.source?.value === 'string' && objectionTo(file, node.source.value);
    if (message) report({ node, message });
  };
  return {
    ImportDeclaration: check,
    ImportExpression: check,
    ExportAllDeclaration: check,
    ExportNamedDeclaration: check,
  };
}

module.exports = {
  meta: { name: 'house' },
  rules: { floors: ruleOf(checkFloors), hermes: ruleOf(checkForHermes) },
};
