/** In place, because the list is a part of the state. */
export function removeFrom<T>(list: T[], isGone: (entry: T) => boolean) {
  for (let place = list.length - 1; place >= 0; place--) if (isGone(list[place]!)) list.splice(place, 1);
}
