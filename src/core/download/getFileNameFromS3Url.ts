const NameMark = "filename*=UTF-8''";
const ForbiddenCharacters = /[/\\?%*:|"<>#]/g;
const MostNameBytes = 255;

function decodeIfPossible(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** File systems count a name in bytes, of which a letter of another script takes several. */
function shortenToFit(name: string) {
  const extension = /\.\w{1,8}$/.exec(name)?.[0] ?? '';
  const letters = Array.from(name.slice(0, name.length - extension.length));
  const encoder = new TextEncoder();
  while (encoder.encode(letters.join('') + extension).length > MostNameBytes) letters.pop();
  return letters.join('') + extension;
}

const toFileName = (name: string) => shortenToFit(name.replace(ForbiddenCharacters, ''));

/** An item's name lacks the extension, but for a file that was sent as it is. */
export const isFileOf = (itemName: string, fileName: string) =>
  ['', /\.\w+$/.exec(fileName)?.[0] ?? ''].some((extension) => toFileName(itemName + extension) === fileName);

export function getFileNameFromS3Url(url: string) {
  const encodedName = new URL(url).searchParams.get('response-content-disposition')?.split(NameMark)[1];
  if (!encodedName) throw new Error(`s3Url name param is not defined: "${encodedName}"`);
  return toFileName(decodeIfPossible(encodedName));
}
