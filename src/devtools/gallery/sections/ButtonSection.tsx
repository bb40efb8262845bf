/*
 * Shows the buttons of the design system by variant, state, size and icon, then a button group and
 * the floating kind. Nearly all are static samples without handlers; the group alone feeds state,
 * which is echoed in the text below it.
 */
import { useState } from 'react';
import {
  AddFloatingButton,
  AddOutlined,
  Button,
  ButtonGroup,
  CloseButton,
  NavBarCloseModalButton,
  Pen,
  Text,
  TouchableIcon,
  Trash,
  UploadOutlined,
} from '#/designsystem';
import { Row, Stage } from '../Specimens';

/**
 * Kept as literals by "as const"; each entry serves as key, variant and visible title at once.
 */
const Variants = ['primary', 'secondary', 'ghost', 'subtle', 'danger', 'for-onboarding'] as const;

const Intensities = [
  { element: 'low', displayValue: 'Low' },
  { element: 'medium', displayValue: 'Medium', isDefault: true },
  { element: 'high', displayValue: 'High' },
];

export function ButtonSection() {
  // Holds the element of the chosen entry, not its label: picking Low shows "low". It is empty
  // until the group reports a choice.
  const [intensity, setIntensity] = useState('');
  // Buttons that show just an icon have no title to be read out, hence their accessibilityLabel.
  // The floating ones get a Stage each, which bounds the area they sit in.
  return (
    <>
      <Row label="Variants">
        {Variants.map((variant) => (
          <Button key={variant} variant={variant} title={variant} />
        ))}
      </Row>
      <Row label="Disabled and loading">
        <Button isRounded isDisabled title="Disabled" />
        <Button isRounded isLoading title="Saving" />
        <Button isRounded isLoading title="Sending" loadingIndicatorStrokeColor="black" />
      </Row>
      <Row label="Small, with icons">
        <Button size="sm" title="Upload" icon={{ Element: UploadOutlined, position: 'left' }} />
        <Button size="sm" isRounded variant="ghost" title="Edit" icon={{ Element: Pen }} />
        <Button
          size="sm"
          isRounded
          variant="danger"
          accessibilityLabel="Delete"
          icon={{ Element: Trash, size: 24 }}
        />
        <TouchableIcon Icon={Pen} size={24} accessibilityLabel="Rename" />
        <CloseButton />
        <CloseButton size={36} hideBackground />
        <NavBarCloseModalButton />
      </Row>
      <ButtonGroup elements={Intensities} onSelect={setIntensity} />
      <Text size="sm" contrast="low">
        Selected: {intensity}
      </Text>
      <Row label="Floating">
        <Stage height={86}>
          <AddFloatingButton Icon={AddOutlined} accessibilityLabel="Add" />
        </Stage>
        <Stage height={86}>
          <AddFloatingButton Icon={AddOutlined} title="New release" />
        </Stage>
      </Row>
    </>
  );
}
