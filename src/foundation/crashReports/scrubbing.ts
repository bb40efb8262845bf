import { maskSecrets, maskSecretsInText } from '#/foundation/secrets';
import type { Breadcrumb, CrashEvent } from '#/platform/crashReporter/types';

// The client gathers addresses, console lines and uncaught errors by itself, past the logger's masking.

export function scrubBreadcrumb(breadcrumb: Breadcrumb) {
  breadcrumb.message = maskSecretsInText(breadcrumb.message);
  breadcrumb.metadata = maskSecrets(breadcrumb.metadata) as Breadcrumb['metadata'];
}

export function scrubReport(report: CrashEvent) {
  // There is no public way to list the sections, into which the client copies whatever was thrown.
  const { errors, request, context, _metadata } = report as CrashEvent & { _metadata: unknown };
  Object.assign(report, maskSecrets({ request, context, _metadata }));
  for (const error of errors) Object.assign(error, maskSecrets(error));
}
