/*
 * Gives each control type the component that edits one arg. Text, JSON, numbers and colours are
 * typed into `Field`, which reports a value only once its parser accepts the text; switches,
 * options, swatches and step buttons report theirs directly. The value itself belongs to the owner
 * and comes back through props, so only the typed text and the open state of a select live here.
 */
import { useState, type ComponentType } from 'react';
import { Pressable, StyleSheet, View, type TextInputProps } from 'react-native';
import { Button, fontSizes, palette, RadioButton, spacing, Text } from '#/designsystem';
import { Switch } from '#/designsystem/chips/Switch';
import { TextField } from '#/platform/textField';
import type { ControlSettings, ControlType } from '../../storyKit/types';
import { parseColor, parseJson, parseNumber, parseText, type Parse } from './parse';

type EditorProps = ControlSettings & { name: string; value: unknown; onChange(value: unknown): void };

/**
 * A string stays as it is and other values become indented JSON. `JSON.stringify` gives
 * `undefined` for `undefined` or a function, which then reads as an empty text.
 */
const asText = (value: unknown) =>
  typeof value === 'string' ? value : (JSON.stringify(value, null, 2) ?? '');

/** Holds what is typed, so that text can pass through states that are no value yet. */
function Field({
  parse,
  input,
  name,
  value,
  onChange,
  ...settings
}: EditorProps & { parse: Parse; input?: TextInputProps }) {
  // Undefined means that nobody is typing, and the field shows `value`. With a value of 5, typing
  // '-' shows '-' while the story keeps 5, and leaving the field brings 5 back.
  const [typed, setTyped] = useState<string>();
  function type(text: string) {
    setTyped(text);
    const parsed = parse(text, settings);
    // The parser wraps its result, so that 0, `false`, `null` and an empty string still count as
    // values.
    if (parsed) onChange(parsed.value);
  }
  // Limits count as well: with a `max` of 10, typing 12 marks the field and sends nothing.
  const isInvalid = typed !== undefined && !parse(typed, settings);
  return (
    <TextField
      aria-label={name}
      autoCapitalize="none"
      autoCorrect={false}
      value={typed ?? asText(value)}
      onChangeText={type}
      onBlur={() => setTyped(undefined)}
      {...input}
      style={[styles.field, input?.multiline && styles.tall, isInvalid && styles.invalid]}
    />
  );
}

function NumberEditor(props: EditorProps) {
  const { name, value, onChange, step = 1, min = -Infinity, max = Infinity } = props;
  // A missing value counts as 0. Rounding to six decimals removes binary residue, so 0.2 raised by
  // 0.1 gives 0.3 and not 0.30000000000000004. The limits come last: 9.5 raised by 1 under a `max`
  // of 10 gives 10.
  const stepBy = (sign: number) =>
    onChange(Math.min(max, Math.max(min, Number((Number(value ?? 0) + sign * step).toFixed(6)))));
  return (
    <View style={styles.row}>
      <Field {...props} parse={parseNumber} input={{ inputMode: 'decimal' }} />
      <Button
        size="sm"
        variant="ghost"
        title="−"
        accessibilityLabel={`Lower ${name}`}
        onPress={() => stepBy(-1)}
      />
      <Button
        size="sm"
        variant="ghost"
        title="+"
        accessibilityLabel={`Raise ${name}`}
        onPress={() => stepBy(1)}
      />
    </View>
  );
}

const { neutral, primary, secondary, warning, danger } = palette;
/**
 * The colours serve as keys too, so no two may be equal.
 */
const Swatches = [neutral[50], neutral[700], primary[500], secondary[500], warning[500], danger[500]];

const ColorEditor = (props: EditorProps) => (
  <>
    <Field {...props} parse={parseColor} />
    <View style={styles.row}>
      {Swatches.map((backgroundColor) => (
        <Pressable
          key={backgroundColor}
          role="button"
          aria-label={backgroundColor}
          onPress={() => props.onChange(backgroundColor)}
          style={[styles.swatch, { backgroundColor }]}
        />
      ))}
    </View>
  </>
);

/**
 * Options are matched by identity, so an object shows as chosen only if it is the very one in
 * `options`. Their texts are the keys and must differ: 1 and '1' would clash. An option without
 * text reads 'none'.
 */
const RadioEditor = ({ name, value, options = [], onChange }: EditorProps) => (
  <View role="radiogroup" aria-label={name} style={styles.options}>
    {options.map((option) => (
      <Pressable
        key={asText(option)}
        role="radio"
        aria-checked={option === value}
        onPress={() => onChange(option)}
        style={[styles.row, styles.option]}
      >
        <RadioButton isSelected={option === value} />
        <Text size="sm">{asText(option) || 'none'}</Text>
      </Pressable>
    ))}
  </View>
);

/**
 * Unfolds the same list as `RadioEditor`; `choose` stands after the spread props and so replaces
 * their `onChange`.
 */
function SelectEditor(props: EditorProps) {
  const [isOpen, setIsOpen] = useState(false);
  function choose(option: unknown) {
    setIsOpen(false);
    props.onChange(option);
  }
  return (
    <>
      <Pressable
        role="combobox"
        aria-label={props.name}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text style={styles.field}>{`${asText(props.value) || 'none'} ▾`}</Text>
      </Pressable>
      {isOpen && <RadioEditor {...props} onChange={choose} />}
    </>
  );
}

/**
 * The `Record` type makes the compiler ask for an editor when a control type is added.
 */
export const Editors: Record<ControlType, ComponentType<EditorProps>> = {
  text: (props) => <Field {...props} parse={parseText} />,
  object: (props) => <Field {...props} parse={parseJson} input={{ multiline: true }} />,
  boolean: ({ name, value, onChange }) => (
    <Switch accessibilityLabel={name} value={!!value} onValueChange={onChange} />
  ),
  number: NumberEditor,
  color: ColorEditor,
  radio: RadioEditor,
  select: SelectEditor,
};

const styles = StyleSheet.create({
  field: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    minHeight: 44,
    padding: spacing.xs,
    borderWidth: 1,
    borderColor: neutral[700],
    borderRadius: spacing.xxs,
    backgroundColor: neutral[1000],
    color: neutral[50],
    fontSize: fontSizes.md,
  },
  tall: { height: 160, textAlignVertical: 'top', fontSize: fontSizes.sm },
  invalid: { borderColor: danger[400] },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  options: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.md },
  option: { minHeight: 44 },
  swatch: { flex: 1, height: 44, borderRadius: spacing.xxs },
});
