/** Four stereo stems of 210 seconds take 215 MB at the phone's rate, and 296 MB at the browser's. */
export const MultitrackSampleRates = { phone: 32_000, browser: 44_100 };
