/**
 * Lists the stores a release can be sent to, the categories they fall in and the labels shown for
 * them. The text of each store equals its member name, which is what lets the label table be
 * indexed directly by a store value.
 */
export enum ReleaseStoreEnum {
  Amazon = 'Amazon',
  Beatport = 'Beatport',
  Deezer = 'Deezer',
  FacebookInstagram = 'FacebookInstagram',
  GooglePlay = 'GooglePlay',
  IHeartRadio = 'IHeartRadio',
  ITunes = 'ITunes',
  Other = 'Other',
  Pandora = 'Pandora',
  Recognition = 'Recognition',
  Spotify = 'Spotify',
  Tidal = 'Tidal',
  TikTok = 'TikTok',
  YouTube = 'YouTube',
  YouTubeMusic = 'YouTubeMusic',
}

/**
 * Other, Recognition and FacebookInstagram are also store names, so the text alone does not tell a
 * category from a store.
 */
export enum ReleaseStoreCategoryEnum {
  Other = 'Other',
  Recognition = 'Recognition',
  Specialized = 'Specialized',
  Top = 'Top',
  FacebookInstagram = 'FacebookInstagram',
}

/**
 * A plain object despite its name: ReleaseStoreLabelEnum[ReleaseStoreEnum.ITunes] gives 'iTunes'.
 * `satisfies` makes the compiler refuse a store without a label, while `as const` keeps the exact
 * texts as types.
 */
export const ReleaseStoreLabelEnum = {
  Amazon: 'Amazon',
  Beatport: 'Beatport',
  Deezer: 'Deezer',
  FacebookInstagram: 'Facebook & Instagram',
  GooglePlay: 'Google Play & YouTube Music',
  IHeartRadio: 'iHeartRadio',
  ITunes: 'iTunes',
  Other: 'Other',
  Pandora: 'Pandora',
  Recognition: 'Recognition',
  Spotify: 'Spotify',
  Tidal: 'Tidal',
  TikTok: 'TikTok',
  YouTube: 'YouTube',
  YouTubeMusic: 'YouTube Music',
} as const satisfies Record<ReleaseStoreEnum, string>;
