const { relative } = require('node:path');
const { objectionTo } = require('./floors');

const floors = {
  meta: { type: 'problem' },
  create(context) {
    const file = relative(`${__dirname}/../../src`, context.filename).replaceAll('\\', '/');
    if (file.startsWith('..')) return {};
    const check = (node) => {
      const message = typeof node.source?.value === 'string' && objectionTo(file, node.source.value);
      if (message) context.report({ node, message });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportAllDeclaration: check,
      ExportNamedDeclaration: check,
    };
  },
};

module.exports = { meta: { name: 'house' }, rules: { floors } };
