/*
 * Draws the domain's own icons from inline SVG markup, each passed through `outlined` and then
 * `withIcon` together with its name. Most share the default box, while larger drawings bring their
 * own.
 */
import { outlined, withIcon } from '#/designsystem';

/**
 * The ring runs clockwise from the bottom to the right, three quarters of the way round. The open
 * lower right corner is where the pause bars or the arrow go.
 */
const OpenDisc = '<circle cx="12" cy="12" r="2.25"/><path d="M12 20.25A8.25 8.25 0 1 1 20.25 12"/>';

export const CdPauseFilled = withIcon(
  outlined(`${OpenDisc}<path d="M16.5 15.5v5M20 15.5v5"/>`),
  'CdPauseFilled',
);

export const CdArrowOutlined = withIcon(
  outlined(`${OpenDisc}<path d="M15 18h6m-2.5-2.5L21 18l-2.5 2.5"/>`),
  'CdArrowOutlined',
);

/**
 * Has a ring of its own, centred on 11, to make room for the small clock in the corner.
 */
export const CdTimerOutlined = withIcon(
  outlined(
    '<path d="M11 19.25A8.25 8.25 0 1 1 19.25 11M11 6.5V11H7.5"/><circle cx="17.75" cy="17.75" r="4"/><path d="M17.75 16v1.75l1.25 1"/>',
  ),
  'CdTimerOutlined',
);

export const TrendingUpOutlined = withIcon(
  outlined('<path d="m3 17 6-6 4 4 8-8M15.5 7H21v5.5"/>'),
  'TrendingUpOutlined',
);

export const NoImageOutlined = withIcon(
  outlined(
    '<path d="M8.5 4H18a2 2 0 0 1 2 2v9.5M4.6 4.6A2 2 0 0 0 4 6v12a2 2 0 0 0 2 2h12a2 2 0 0 0 1.4-.6M4 16.5l6.2-6.2M2.5 2.5l19 19"/><circle cx="15.5" cy="8.5" r="1"/>',
  ),
  'NoImageOutlined',
);

export const ArrowForwardOutlined = withIcon(
  outlined('<path d="M4 12h16m-6-6 6 6-6 6"/>', 2),
  'ArrowForwardOutlined',
);

/**
 * The third argument is the box the coordinates belong to: a circle centred on 20.5 sits in the
 * middle of 41.
 */
export const DollarSignOutline = withIcon(
  outlined(
    '<circle cx="20.5" cy="20.5" r="18"/><path d="M25.5 14.5h-7a3 3 0 0 0 0 6h4a3 3 0 0 1 0 6h-7M20.5 11v3.5M20.5 26.5V30"/>',
    1.5,
    '0 0 41 41',
  ),
  'DollarSignOutline',
);

/**
 * The tick's own `stroke-width` of 2 wins over the inherited one, so it is drawn heavier than the
 * circle.
 */
export const CheckCircleOutlined = withIcon(
  outlined(
    '<circle cx="26.5" cy="26" r="19.5"/><path d="m18 26.5 6 6 11-12" stroke-width="2"/>',
    1.5,
    '0 0 53 52',
  ),
  'CheckCircleOutlined',
);
