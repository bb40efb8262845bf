import { GraphQLError } from 'graphql';
import { ErrorTypeBaseUrl } from '../deployment';

/** A refusal that the application recognises by its problem type. */
export const problem = (name: string, fields: Record<string, unknown> = {}) =>
  new GraphQLError(name, { extensions: { ...fields, type: `${ErrorTypeBaseUrl}/errors/${name}` } });

export const unauthenticated = () =>
  new GraphQLError('Not signed in', { extensions: { code: 'UNAUTHENTICATED' } });
