import { type Currency, Price } from '../classes/price';
import { createMock } from './createMock';
import { sample } from './sample';
import { UsDollars } from './sampleValues';

export const aPrice = () => sample(new Price(), { value: 9.99, ...UsDollars });

export const aCurrency = createMock<Currency>(UsDollars);
