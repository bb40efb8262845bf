import { createElement, useId, useState } from 'react';
import { withIcon, type IconComponent, type SvgIconProps } from './withIcon';

const draw = (path: string, gradientId: string) =>
  `<svg viewBox="0 0 121 120" fill-rule="evenodd">
       <defs>
         <linearGradient id="${gradientId}" x1="10" y1="24" x2="105" y2="96" gradientUnits="userSpaceOnUse">
           <stop offset="0" stop-color="#FD0246" stop-opacity="0.96"/>
           <stop offset="0.526042" stop-color="#A25CC8" stop-opacity="0.977917"/>
           <stop offset="1" stop-color="#32CBCB"/>
         </linearGradient>
       </defs>
       <path d="${path}" fill="#142739"/>
       <path d="${path}" fill="url(#${gradientId})"/>
     </svg>`;

/** An empty state's picture: one path on a grid of 121 by 120, in the brand's gradient. A figure inside another is cut out. */
export function coloredIllustration(path: string, name: string): IconComponent {
  function Illustration(props: SvgIconProps) {
    // A browser takes the first gradient of an id, and paints nothing when that lies on a hidden screen.
    const gradientId = name + useId().replace(/\W/g, '');
    const [Drawing] = useState(() => withIcon(draw(path, gradientId), name));
    return createElement(Drawing, props);
  }
  Illustration.displayName = name;
  return Illustration;
}
