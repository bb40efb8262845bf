export { BugsnagIntegration } from './BugsnagIntegration';
