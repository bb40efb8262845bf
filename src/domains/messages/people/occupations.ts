/**
 * Turns an occupation key into readable text, giving undefined for an empty value or a key outside
 * the fixed set.
 */
const Occupations = new Set(
  `A_R Agent Artist Artist_manager Bassist Beatmaker Blogger Composer Copywriter Designer DJ Drummer Educator
  Engineer Event_programmer Gear_manufacturer Guitarist Graphic_designer Influencer Instrumentalist Journalist
  Keyboardist Label_owner Lyricist Media_figure Moderator Multi_instrumentalist Music_director Musician Pianist
  Photographer Podcast_host Producer Promoter Publisher Publicist Radio_host Singer Songwriter Sound_design
  Studio_owner Videographer Vlogger YouTuber Web_designer`.split(/\s+/),
);

export function getOccupationsText(value: string | null | undefined) {
  // Keys are matched exactly, case included, so 'singer' gives undefined.
  if (!value || !Occupations.has(value)) return undefined;
  // 'Music_director' becomes 'Music director'; 'A_R' needs its own case, as the general rule would
  // give 'A R'.
  return value === 'A_R' ? 'A&R' : value.replaceAll('_', ' ');
}
