import { addNotification, notificationStore } from './notificationStore';

const shown = () => [...notificationStore.getState().notificationsMap.values()].map(({ content }) => content);
const add = (...contents: string[]) => contents.forEach((content) => addNotification({ content }));

beforeEach(notificationStore.reset);

test('a new toast never takes the key of one that is shown', () => {
  add('A', 'B');
  notificationStore.closeNotification(0);
  add('C');
  expect(shown()).toEqual(['B', 'C']);
});

test('a fourth toast pushes out the oldest, also when that one answers with a toast of its own', () => {
  const onClose = jest.fn(() => add('farewell'));
  addNotification({ content: 'A', isPersistent: true, onClose });
  add('B', 'C', 'D');
  notificationStore.closeNotification(0);
  expect(shown()).toEqual(['C', 'D', 'farewell']);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a toast whose close action throws is closed all the same', () => {
  addNotification({
    content: 'A',
    onClose() {
      throw new Error('broken');
    },
  });
  expect(() => notificationStore.closeNotification(0)).toThrow('broken');
  expect(shown()).toEqual([]);
});
