import { randomUUID } from '#/platform/crypto';

/** 32 hexadecimal digits that nobody can guess. */
export const createRandomString = () => randomUUID().replaceAll('-', '');
