/*
 * Creates one chat client as the module loads, so its importers share the same instance and
 * transport.
 */
import { Config } from '#/foundation/config';
import { randomUUID } from '#/platform/crypto';
import { createChatClient } from '../client/createChatClient';
import { createHttpTransport } from '../client/createHttpTransport';

export const streamChatClient = createChatClient(
  createHttpTransport(Config.chatApiUrl, Config.getstreamApiKey),
  randomUUID,
);
