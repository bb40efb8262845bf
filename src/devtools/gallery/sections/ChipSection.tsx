/*
 * Shows avatars, chips, badges and radio buttons in their variants. One checked flag links the
 * interactive samples, so pressing or dismissing one of them changes the look of others too.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { Avatar, Badge, Chip, ClockOutlined, MusicNote, RadioButton } from '#/designsystem';
import { Row } from '../Specimens';

const BadgeVariants = ['default', 'inverted', 'primary', 'secondary', 'warning', 'danger'] as const;

export function ChipSection() {
  // Shared by the Vocals chip, the Alex Rivers chip and the first radio button, which therefore
  // change together. It starts true so that the checked look is seen first.
  const [isChecked, setIsChecked] = useState(true);
  const toggle = () => setIsChecked(!isChecked);
  // The first RadioButton gets its role, label and checked state from the Pressable around it; the
  // other two are plain pictures of a state. The long address is there to test how a chip copes
  // with an overlong name.
  return (
    <>
      <Row label="Avatars">
        {[24, 36, 48].map((size) => (
          <Avatar key={size} isRound size={size} name="Alex Rivers" />
        ))}
        <Avatar size={48} name="Robin Hale" />
        <Avatar size={48} isRound isLocalImage avatarUrl={require('../../../../assets/icon.png') as number} />
      </Row>
      <Row label="Chips">
        <Chip name="Plain" />
        <Chip name="Vocals" Icon={{ Component: MusicNote }} isChecked={isChecked} onPress={toggle} />
        <Chip name="Alex Rivers" fallback="Alex Rivers" isChecked={isChecked} onDismiss={toggle} />
        <Chip name="Loading" isLoading />
        <Chip name="Failed" isError isRounded={false} />
        <Chip name="Disabled" isDisabled onDismiss={toggle} />
        <Chip name="somebody.with.a.long.name@example.com" fallback="Some Body" onDismiss={toggle} />
      </Row>
      <Row label="Badges">
        {BadgeVariants.map((variant) => (
          <Badge key={variant} variant={variant} text={variant} />
        ))}
        <Badge text="Pending" icon={ClockOutlined} isRounded={false} />
        <Badge text="$9" strikethroughText="Free" variant="primary" />
      </Row>
      <Row label="Radio buttons">
        <Pressable role="radio" aria-label="Choice" aria-checked={isChecked} onPress={toggle}>
          <RadioButton isSelected={isChecked} />
        </Pressable>
        <RadioButton />
        <RadioButton isSelected isDisabled />
      </Row>
    </>
  );
}
