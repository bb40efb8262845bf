import type { PropsWithChildren } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NameRules } from '#/core/forms/nameRules';
import { Avatar, Button, Loading, spacing, Text } from '#/designsystem';
import { formatDate } from '#/foundation/text';
import { Field, InputField } from './Field';
import type { ChannelInfo } from './useChannelInfo';
import type { ChannelInfoValues } from './useEditChannel';
import { useFormLayout } from './useFormLayout';

type Channel = NonNullable<ChannelInfo['channel']>;
type Save = (values: ChannelInfoValues) => Promise<void>;
type Props = { channelInfo: ChannelInfo; isEditable: boolean; handleOnSave: Save };

const { value: MaxLength, message: TooLong } = NameRules.maxLength;

export function ChannelInfoForm({
  channelInfo: { loading, error, channel },
  isEditable,
  handleOnSave,
}: Props) {
  const layout = {
    gap: useFormLayout().betweenFields,
    marginBottom: spacing.md + useSafeAreaInsets().bottom,
  };
  if (loading) return <Loading style={styles.loading} />;
  if (error || !channel)
    return (
      <Text contrast="low" style={layout}>
        Sorry an error occurred fetching the channel information
      </Text>
    );

  const origin = <Origin channel={channel} />;
  return (
    <View style={layout}>
      {isEditable ? (
        <EditableFields channel={channel} handleOnSave={handleOnSave}>
          {origin}
        </EditableFields>
      ) : (
        <>
          <Field label="Channel name">
            <Text>{channel.name}</Text>
          </Field>
          <Field label="Channel description">
            <Text style={!channel.description && styles.absent}>
              {channel.description || 'No description provided yet.'}
            </Text>
          </Field>
          {origin}
        </>
      )}
    </View>
  );
}

function EditableFields({
  channel,
  handleOnSave,
  children,
}: PropsWithChildren<{ channel: Channel; handleOnSave: Save }>) {
  // The form's objects change in place, which the compiler can't see.
  'use no memo';
  const values = { name: channel.name, description: channel.description ?? '' };
  const { control, handleSubmit, formState } = useForm({
    mode: 'onChange',
    values,
    resetOptions: { keepDirtyValues: true },
  });
  const { descriptionHeight } = useFormLayout();
  return (
    <>
      <InputField
        control={control}
        name="name"
        label="Channel name"
        placeholder="Enter name"
        rules={NameRules}
      />
      <InputField
        multiline
        control={control}
        name="description"
        label="Channel description"
        placeholder="Enter description"
        height={descriptionHeight}
        // A channel may be created with a longer one, which must not stand in the way of a rename.
        rules={{ validate: (text) => text.length <= MaxLength || text === values.description || TooLong }}
      />
      {children}
      <Button
        isRounded
        size="sm"
        title="Save"
        isLoading={formState.isSubmitting}
        isDisabled={!formState.isValid}
        onPress={handleSubmit(handleOnSave)}
      />
    </>
  );
}

function Origin({ channel: { owner, creationDate } }: { channel: Channel }) {
  const { showsOwner } = useFormLayout();
  return (
    <>
      {showsOwner && (
        <Field label="Created by">
          <View style={styles.owner}>
            <Avatar isRound size={24} name={owner?.displayName} avatarUrl={owner?.avatarUrl} />
            <Text numberOfLines={1} style={styles.ownerName}>
              {owner?.displayName}
            </Text>
          </View>
        </Field>
      )}
      <Field label="Created">
        <Text>{formatDate(creationDate)}</Text>
      </Field>
    </>
  );
}

const styles = StyleSheet.create({
  loading: { minHeight: 200 },
  absent: { fontStyle: 'italic' },
  owner: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  ownerName: { flexShrink: 1 },
});
