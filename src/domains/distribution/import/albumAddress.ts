export const inputBoxRegExps = [
  /^https?:\/\/open\.spotify\.com\/album\/.+$/,
  /^https?:\/\/(music|itunes)\.apple\.com\/[a-z]{2}\/album\/.+$/,
];

export const inputBoxErrorMessage = 'Please enter a correct Spotify or Apple Music album URL';

export const inputBoxPlaceholder = 'Ex: https://open.spotify.com/album/4kQx7Tn2vLm9';
