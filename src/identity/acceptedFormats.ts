const list = (extensions: string): readonly string[] => extensions.split(' ');

export const AllowedImageFormats = list('png jpeg jpg jpe svg gif ps psd tif tiff ai bmp ico');
export const AllowedAudioFormats = list('wav mpeg mpga mp3 ogg oga aiff aif m4a aifc flac aac mpa pcm wma');
export const AllowedVideoFormats = list('qt mov avi mp4 mp4v mpg4 h264 m4v webm');
export const AllowedTextFormats = list('txt text rtf tex wpd pdf doc docx xls xlsx csv');
/** Archives, MIDI, and the project, clip and preset files of music workstations. */
export const AllowedRawFormats = list(
  'zip rar mid midi ptx pts ptf logic logicx caf band adg adp adv agr alc alp als ams amxd asd ask flp ' +
    'xml capture song peak project cpr rex reason ddp rpp cwp',
);
export const AllowedMasteringAudioFormats = list('aif aiff flac wav ogg m4a mp3 mp4');

const AllFormats = [
  ...AllowedImageFormats,
  ...AllowedAudioFormats,
  ...AllowedVideoFormats,
  ...AllowedTextFormats,
  ...AllowedRawFormats,
];

const withDot = (extension: string) => `.${extension}`;
const extensionOf = (fileName: string) => fileName.slice(fileName.lastIndexOf('.') + 1).toLowerCase();

export const getAcceptedDotFileTypesList = () => AllFormats.map(withDot);

export const getFileTypesAcceptedForMastering = () => AllowedMasteringAudioFormats.map(withDot).join(',');

export const isAudioFileTypeAcceptedForMastering = (fileName: string) =>
  AllowedMasteringAudioFormats.includes(extensionOf(fileName));

export const isFileTypeAccepted = (fileName: string) => AllFormats.includes(extensionOf(fileName));

export const removeFileExtension = (name: string) => name.replace(/\.[^./]+$/, '');
