export * from './supportLink';
