import type { FunctionComponent } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { parse, type JsxAST, type XmlAST } from 'react-native-svg';
import { palette } from '../tokens';

export type SvgIconProps = {
  size?: number;
  color?: string;
  /** What a screen reader says. Without it the icon is decoration and adds nothing to the name of its host. */
  title?: string;
};

export type IconComponent = FunctionComponent<SvgIconProps>;

/** Of the root's attributes only these draw; drawing tools leave sizes and labels there too. */
const DrawingAttribute = /^(viewBox|fill|stroke|clipRule)/;

const withoutTraces = (root: XmlAST): XmlAST => ({
  ...root,
  props: Object.fromEntries(Object.entries(root.props).filter(([name]) => DrawingAttribute.test(name))),
});

/** Makes an icon from SVG text, which is read once, when the icon is first drawn. */
export function withIcon(svg: string, name: string): IconComponent {
  let drawing: JsxAST | null | undefined;
  const getDrawing = () => (drawing ??= parse(svg, withoutTraces));

  function Icon({ size = 24, color = palette.neutral[50], title }: SvgIconProps) {
    const { props, children } = getDrawing() ?? {};
    return (
      <View
        role="img"
        aria-label={title ?? name}
        aria-hidden={!title}
        accessible={!!title}
        style={[styles.icon, { width: size, height: size }]}
      >
        <Svg {...props} width={size} height={size} color={color}>
          {children}
        </Svg>
      </View>
    );
  }
  Icon.displayName = name;
  return Icon;
}

const styles = StyleSheet.create({ icon: { pointerEvents: 'none' } });
