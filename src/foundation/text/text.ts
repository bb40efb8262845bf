type MaybeText = string | null | undefined;
type Named = { firstname?: MaybeText; lastname?: MaybeText } | null | undefined;

export const extractFirstLetterAsUppercase = (text: MaybeText) => text?.charAt(0).toUpperCase() ?? '';

export const capitalize = (text: MaybeText) => extractFirstLetterAsUppercase(text) + (text?.slice(1) ?? '');

export const truncateText = <T>(value: T, limit = 40): T | string =>
  typeof value === 'string' && value.length > limit ? `${value.slice(0, limit - 1)}…` : value;

export const getInitialsFromFullName = (fullName: MaybeText) =>
  (fullName ?? '')
    .split(/[^a-zA-Z]+/, 2)
    .map(extractFirstLetterAsUppercase)
    .join('');

export const getInitials = (user?: Named) =>
  user ? extractFirstLetterAsUppercase(user.firstname) + extractFirstLetterAsUppercase(user.lastname) : 'N/A';

export function getFullName(user?: Named) {
  if (!user) return 'N/A';
  return capitalize(user.firstname) + (user.lastname ? ` ${capitalize(user.lastname)}` : '');
}

export const toKebabCase = (text: string) =>
  text
    .split(/\.?(?=[A-Z])/)
    .join('-')
    .toLowerCase();
