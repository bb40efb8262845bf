import { StyleSheet, View } from 'react-native';
import { ButtonGroup, spacing, Text } from '#/designsystem';
import { useAccountInformationStore } from '#/identity';
import type { MasteringIntensity, MasteringStyle } from '#/identity/schema.generated';
import type { Selection } from './previewSounds';

const VersionLabels = { Original: 'Original', Master: 'Master' };
const StyleLabels = { PS1: 'Warm', PS2: 'Balanced', PS3: 'Open' };
const LoudnessLabels = { Low: 'Low', Medium: 'Medium', High: 'High' };

const elementsOf = <Value extends string>(labels: Record<Value, string>, preferred?: string | null) =>
  (Object.keys(labels) as Value[]).map((element) => ({
    element,
    displayValue: labels[element],
    isDefault: element === preferred,
  }));

/** The user's own defaults count only with automatic mastering. */
function useDefaults() {
  const { userPreferences } = useAccountInformationStore();
  return userPreferences?.hasAutomaticMastering
    ? { style: userPreferences.defaultMasteringStyle, loudness: userPreferences.defaultMasteringIntensity }
    : { style: 'PS2', loudness: 'Medium' };
}

type ChoiceProps<Value extends string> = {
  title: string;
  labels: Record<Value, string>;
  preferred?: string | null;
  onSelect: (value: Value) => void;
};

function TitledChoice<Value extends string>({ title, labels, preferred, onSelect }: ChoiceProps<Value>) {
  return (
    <View role="group" aria-label={title} style={styles.choice}>
      <Text size="sm" contrast="low">
        {title}
      </Text>
      <ButtonGroup elements={elementsOf(labels, preferred)} onSelect={onSelect} />
    </View>
  );
}

export const VersionChoice = ({ onSelect }: { onSelect: (type: Selection['selectedType']) => void }) => (
  <ButtonGroup elements={elementsOf(VersionLabels, 'Master')} onSelect={onSelect} />
);

export function Style({ handleSelectStyle }: { handleSelectStyle: (style: MasteringStyle) => void }) {
  return (
    <TitledChoice<keyof typeof StyleLabels>
      title="Styles"
      labels={StyleLabels}
      preferred={useDefaults().style}
      onSelect={handleSelectStyle}
    />
  );
}

export function Loudness({
  handleSelectLoudness,
}: {
  handleSelectLoudness: (loudness: MasteringIntensity) => void;
}) {
  return (
    <TitledChoice<keyof typeof LoudnessLabels>
      title="Loudness"
      labels={LoudnessLabels}
      preferred={useDefaults().loudness}
      onSelect={handleSelectLoudness}
    />
  );
}

// In a row they share the width, whatever the group has measured before the window changed.
const styles = StyleSheet.create({ choice: { width: '100%', flexShrink: 1, gap: spacing.xs } });
