/**
 * Holds the people of the demonstration data, grouped by whether they can sign in and how they
 * relate to Alex, and derives user ids from their names. There is no separate id in the lists, so
 * changing a name changes the id as well. The constants here repeat such derived ids by hand and
 * have to stay in step: "Ann Sommer" gives "ann-sommer". AlexConnections joins two people with
 * accounts to all the acquaintances.
 */
export const Ann = 'ann-sommer';
export const Ben = 'ben-okafor';
/**
 * Has an account as well, but is not among AlexConnections; the same holds for the next.
 */
export const Cleo = 'cleo-marsh';
export const Dan = 'dan-ito';

/**
 * All four places are strings, so the type check does not notice when two of them are swapped.
 * Occupations of several words are written with underscores, as in "Artist_manager".
 */
type Person = [name: string, occupation: string, city: string, country: string];

/** These can sign in. */
export const PeopleWithAccounts: Person[] = [
  ['Alex Rivers', 'Producer', 'Montreal', 'Canada'],
  ['Robin Hale', 'Songwriter', 'Leeds', 'United Kingdom'],
  ['Ann Sommer', 'Singer', 'Hamburg', 'Germany'],
  ['Ben Okafor', 'Drummer', 'London', 'United Kingdom'],
  ['Cleo Marsh', 'Engineer', 'Melbourne', 'Australia'],
  ['Dan Ito', 'Beatmaker', 'Osaka', 'Japan'],
];

/** Connected with Alex. */
export const Acquaintances: Person[] = [
  ['Maya Lindqvist', 'Bassist', 'Malmö', 'Sweden'],
  ['Theo Marchetti', 'Guitarist', 'Turin', 'Italy'],
  ['Priya Nair', 'Artist_manager', 'Toronto', 'Canada'],
  ['Jonas Weber', 'Engineer', 'Leipzig', 'Germany'],
  ['Lucia Ferrer', 'Graphic_designer', 'Valencia', 'Spain'],
  ['Sam Whitfield', 'Promoter', 'Bristol', 'United Kingdom'],
  ['Noor Haddad', 'Lyricist', 'Beirut', 'Lebanon'],
  ['Felix Arnaud', 'Keyboardist', 'Lyon', 'France'],
  ['Imani Brooks', 'A_R', 'Atlanta', 'United States'],
  ['Oskar Nowak', 'Sound_design', 'Kraków', 'Poland'],
  ['Hana Mori', 'Pianist', 'Sapporo', 'Japan'],
  ['Diego Salas', 'DJ', 'Bogotá', 'Colombia'],
  ['Freya Dunne', 'Photographer', 'Galway', 'Ireland'],
  ['Malik Diallo', 'Multi_instrumentalist', 'Dakar', 'Senegal'],
  ['Elsa Virtanen', 'Radio_host', 'Tampere', 'Finland'],
  ['Caleb Stone', 'Studio_owner', 'Montreal', 'Canada'],
  ['Yara Costa', 'Singer', 'Recife', 'Brazil'],
  ['Ivan Petrov', 'Composer', 'Sofia', 'Bulgaria'],
  ['Tess Calloway', 'Journalist', 'Chicago', 'United States'],
  ['Ravi Menon', 'Videographer', 'Kochi', 'India'],
  ['Greta Holm', 'Publisher', 'Aarhus', 'Denmark'],
  ['Owen Pryce', 'Instrumentalist', 'Cardiff', 'United Kingdom'],
  ['Zoe Laurent', 'Publicist', 'Quebec City', 'Canada'],
  ['Kofi Mensah', 'Beatmaker', 'Accra', 'Ghana'],
  ['Mina Park', 'Songwriter', 'Busan', 'South Korea'],
  ['Luca Brandt', 'Gear_manufacturer', 'Basel', 'Switzerland'],
  ['Aisha Karim', 'Podcast_host', 'Manchester', 'United Kingdom'],
  ['Nils Eide', 'Label_owner', 'Bergen', 'Norway'],
  ['Rosa Quintero', 'Educator', 'Oaxaca', 'Mexico'],
  ['Eli Navarro', 'Music_director', 'Austin', 'United States'],
  ['Vera Novak', 'Event_programmer', 'Ljubljana', 'Slovenia'],
  ['Hugo Teixeira', 'Musician', 'Porto', 'Portugal'],
];

/** Connected with nobody. */
export const Strangers: Person[] = [
  ['Bruno Keller', 'Guitarist', 'Graz', 'Austria'],
  ['Ines Duarte', 'Singer', 'Lisbon', 'Portugal'],
  ['Jamal Carter', 'Producer', 'Detroit', 'United States'],
  ['Leila Amrani', 'Composer', 'Rabat', 'Morocco'],
  ['Tomas Lind', 'Engineer', 'Gothenburg', 'Sweden'],
  ['Wren Adeyemi', 'Songwriter', 'Lagos', 'Nigeria'],
];

/**
 * Replaces the first space only, so it expects a name of exactly two words, as all those above
 * are: "Maya Lindqvist" becomes "maya-lindqvist". A third word would leave a space in the id,
 * which the paths for profiles and pictures do not match.
 */
export const userIdOfName = (name: string) => name.toLowerCase().replace(' ', '-');

/** Everybody whom the demonstration data connects with Alex. */
export const AlexConnections = [Ann, Ben, ...Acquaintances.map(([name]) => userIdOfName(name))];
