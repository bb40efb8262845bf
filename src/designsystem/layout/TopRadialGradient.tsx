import { useId, type ComponentType, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { useComponentSize } from './useComponentSize';

type Props = {
  horizontalRadiusPercentage: number;
  verticalRadiusPercentage: number;
  colors: readonly string[];
};

// The library's types for the browser forget that it takes children.
const Definitions = Defs as ComponentType<PropsWithChildren>;

// The phone's vector library drops the opacity of a stop's colour, so it is handed over apart.
const toStop = (color: string) =>
  /^#[\da-f]{8}$/i.test(color)
    ? { stopColor: color.slice(0, 7), stopOpacity: parseInt(color.slice(7), 16) / 255 }
    : { stopColor: color, stopOpacity: color === 'transparent' ? 0 : 1 };

/** An elliptical glow that hangs from the middle of its parent's top edge. */
export function TopRadialGradient({ horizontalRadiusPercentage, verticalRadiusPercentage, colors }: Props) {
  const id = useId().replace(/\W/g, '');
  const [{ width, height }, onLayout] = useComponentSize();
  const radiusX = Math.floor((horizontalRadiusPercentage / 100) * width);
  const radiusY = Math.floor((verticalRadiusPercentage / 100) * height);

  return (
    <View aria-hidden style={styles.area} onLayout={onLayout}>
      {radiusX > 0 && radiusY > 0 && (
        <Svg width={width} height={height}>
          <Definitions>
            <RadialGradient
              id={id}
              gradientUnits="userSpaceOnUse"
              cx={0}
              cy={0}
              r={radiusX}
              gradientTransform={`translate(${width / 2} 0) scale(1 ${radiusY / radiusX})`}
            >
              {colors.map((color, index) => (
                <Stop key={index} offset={index / Math.max(colors.length - 1, 1)} {...toStop(color)} />
              ))}
            </RadialGradient>
          </Definitions>
          <Rect width={width} height={height} fill={`url(#${id})`} />
        </Svg>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
});
