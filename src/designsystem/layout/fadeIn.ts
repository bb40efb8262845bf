const FromInvisible = { from: { opacity: 0 }, to: { opacity: 1 } };

/** A style for an animated view that fades it in once, when it is first drawn. */
export const fadeIn = (duration: number, delay = 0) => ({
  animationName: FromInvisible,
  animationDuration: duration,
  animationDelay: delay,
  animationFillMode: 'backwards' as const,
});
