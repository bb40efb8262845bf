import { useRef, useState, type CSSProperties } from 'react';
import { Text, type LayoutChangeEvent, type TextProps } from 'react-native';
import type { PlainTextComponent } from './types';

const KeptAtEnd = 7;

const startStyle: CSSProperties = { overflow: 'hidden', textOverflow: 'ellipsis' };
const endStyle: CSSProperties = { flexShrink: 0, whiteSpace: 'pre' };

function overflows(line: Element) {
  const [start, end] = line.children;
  return start && end
    ? start.scrollWidth > start.clientWidth + end.clientWidth
    : line.scrollWidth > line.clientWidth;
}

/** A browser cuts only at the end. So the whole text is cut there, and its last letters are drawn once more. */
function CutInMiddle({ children, style, onLayout, ...rest }: TextProps & { children: string }) {
  const line = useRef<Text>(null);
  const [isCut, setIsCut] = useState(false);

  function measure(event: LayoutChangeEvent) {
    if (line.current instanceof Element) setIsCut(overflows(line.current));
    onLayout?.(event);
  }

  return (
    <Text {...rest} ref={line} onLayout={measure} style={[style, isCut && { display: 'flex' }]}>
      {isCut ? (
        <>
          <span style={startStyle}>{children}</span>
          <span aria-hidden style={endStyle}>
            {Array.from(children).slice(-KeptAtEnd).join('')}
          </span>
        </>
      ) : (
        children
      )}
    </Text>
  );
}

export const PlainText: PlainTextComponent = ({ children, ...rest }) => {
  const isOneLineCutInMiddle = rest.ellipsizeMode === 'middle' && rest.numberOfLines === 1;
  return isOneLineCutInMiddle && typeof children === 'string' && children.length > 2 * KeptAtEnd ? (
    <CutInMiddle key={children} {...rest}>
      {children}
    </CutInMiddle>
  ) : (
    <Text {...rest}>{children}</Text>
  );
};
