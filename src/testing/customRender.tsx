/*
 * Renders an element inside the mocked GraphQL provider, asynchronously, so callers must await the
 * result.
 */
import { renderAsync } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { MockedGraphQLProvider, type DecoratorArgs } from '#/devtools/storyKit';

export const customRender = (element: ReactElement, mocks?: DecoratorArgs['mocks']) =>
  renderAsync(<MockedGraphQLProvider mocks={mocks}>{element}</MockedGraphQLProvider>);
