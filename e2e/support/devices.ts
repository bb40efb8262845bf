const android = (model: string, mobile: string) =>
  `Mozilla/5.0 (Linux; Android 15; ${model}) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/140.0.0.0 ${mobile}Safari/537.36`;

// The application decides between phone and tablet layouts by the user agent, once, as it loads.
export const Phone = {
  viewport: { width: 390, height: 844 },
  userAgent: android('Pixel 9', 'Mobile '),
  hasTouch: true,
  isMobile: true,
};
/** With a mouse, so that journeys use both. */
export const Tablet = {
  viewport: { width: 1180, height: 820 },
  userAgent: android('Pixel Tablet', ''),
  hasTouch: false,
  isMobile: false,
};
