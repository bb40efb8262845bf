import './randomValues';

export { createAnalyticsClient } from './segmentClient';
