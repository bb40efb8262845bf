const Atom = "[A-Za-z0-9!#$%&'*+/=?^_`{|}~-]+";
const DomainLabel = '[A-Za-z0-9](?:[A-Za-z0-9-]{0,61}[A-Za-z0-9])?';

/** Sources for `new RegExp`, each anchored at both ends. */
export const RegexPatterns = {
  Email: `^(?=.{1,254}$)(?=[^@]{1,64}@)${Atom}(?:\\.${Atom})*@${DomainLabel}(?:\\.${DomainLabel})*$`,
  Duration: '^([0-5]?[0-9])?(:[0-5]?[0-9])$',
} as const;
