export type Size = { width: number; height: number };

/** Asks the image service for a rendition. An address that is signed keeps its query. */
export function getImageUrl(url: string, width: number) {
  const [path = '', ownQuery] = url.split('?');
  const extension = path.split('.').at(-1);
  const format = extension === 'gif' || extension === 'png' ? extension : 'jpg';
  const query = format === 'gif' ? 'compression=60' : `fit=inside&width=${width}`;
  return `${url}${ownQuery === undefined ? '?' : '&'}format=${format}&${query}`;
}

export const isGiphyLink = (url?: string) => !!url?.includes('giphy.gif');

/** Keeps the ratio, and never enlarges. */
export function fitInside({ width, height }: Size, max: Size): Size {
  if (width <= max.width && height <= max.height) return { width, height };
  return width / max.width > height / max.height
    ? { width: max.width, height: Math.round((height * max.width) / width) }
    : { width: Math.round((width * max.height) / height), height: max.height };
}
