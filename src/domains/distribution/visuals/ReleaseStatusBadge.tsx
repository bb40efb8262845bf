import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { palette, spacing, Text } from '#/designsystem';
import type { ReleaseUiState } from '#/identity/schema.generated';

const { danger, neutral, primary, warning } = palette;
const Released = { text: 'RELEASED', color: primary[200] };

const Badges: Record<ReleaseUiState, { text: string; color: string; backgroundColor?: string }> = {
  Draft: { text: 'DRAFT', color: neutral[200] },
  InProgress: { text: 'IN REVIEW', color: warning[200] },
  Scheduled: { text: 'SCHEDULED', color: primary[200] },
  Released,
  ReleasedEditedApproved: Released,
  ReleasedEditedInProgress: Released,
  ReleasedEditedRejected: Released,
  Paused: { text: 'PAUSED', color: neutral[200] },
  TakenDown: { text: 'TAKEN DOWN', color: danger[300] },
  Rejected: { text: 'ISSUE FOUND', color: neutral[0], backgroundColor: danger[500] },
};

export const getReleaseStatusText = (state: ReleaseUiState) => Badges[state].text;

type Props = {
  state: ReleaseUiState;
  containerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

export function ReleaseStatusBadge({ state, containerStyles, textStyles }: Props) {
  const { text, color, backgroundColor = 'rgba(67, 82, 97, 0.48)' } = Badges[state];
  return (
    <View style={[styles.box, { backgroundColor }, containerStyles]}>
      <Text size="sm" color={color} style={[styles.text, textStyles]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: spacing.xxs, paddingHorizontal: spacing.xxs, paddingVertical: 2 },
  text: { lineHeight: 16 },
});
