import { StyleSheet, View } from 'react-native';
import { Button, GenericErrorView, Loading, spacing, Text, useCouldBeRead } from '#/designsystem';
import { ControlsMaxWidth, ModalPage } from '../ModalPage';
import { DisclaimerText } from './DisclaimerText';
import { FormatRowItem } from './FormatRowItem';
import {
  getBadgeText,
  getIsFormatUnavailable,
  getSubtitle,
  TitleForMasterPurchaseFormatType,
} from './formatTexts';
import type { ChooseFormatState } from './useChooseFormatScreen';

function ChooseFormatContent({
  isLoading,
  purchaseFormats,
  selectedFormat,
  onSelectFormat,
}: ChooseFormatState) {
  if (isLoading) return <Loading />;
  return (
    <View role="radiogroup" aria-label="Format" style={styles.formats}>
      {purchaseFormats?.map((format) => (
        <FormatRowItem
          key={format.type}
          title={TitleForMasterPurchaseFormatType[format.type] ?? format.type}
          subtitle={getSubtitle(format)}
          badgeText={getBadgeText(format)}
          isSelected={format.type === selectedFormat?.type}
          isDisabled={getIsFormatUnavailable(format)}
          onPress={() => onSelectFormat(format)}
        />
      ))}
    </View>
  );
}

export function ChooseFormatView(state: ChooseFormatState) {
  // "Continue" comes to lie where "Create master" was.
  const couldBeRead = useCouldBeRead(!state.isLoading);
  if (state.gqlError) return <GenericErrorView />;
  return (
    <ModalPage
      contentStyle={styles.page}
      footer={
        <>
          <DisclaimerText selectedFormat={state.selectedFormat} />
          <Button
            title="Continue"
            isRounded
            isDisabled={!state.selectedFormat || !couldBeRead}
            isLoading={state.isBusy}
            onPress={state.handleOnChooseFormat}
          />
        </>
      }
    >
      <Text>Pick the format you wish to get for your master</Text>
      <ChooseFormatContent {...state} />
    </ModalPage>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: ControlsMaxWidth + 2 * spacing.md, alignSelf: 'center', gap: spacing.xl },
  formats: { gap: spacing.sm },
});
