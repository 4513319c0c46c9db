import { ActionSheetIOS, Platform } from 'react-native';

import { windowLayers } from '../hosts/windowLayers';
import { showActionSheet } from './actionSheet';
import { drawnSheets } from './drawnSheets';

it('uses the sheet of iOS and the client’s own one on Android', () => {
  const system = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockReturnValue();
  const onSelect = jest.fn();
  showActionSheet({ options: ['Album', 'Cancel'], cancelButtonIndex: 1 }, onSelect);
  if (Platform.OS === 'ios') {
    expect(system).toHaveBeenCalledWith(
      { options: ['Album', 'Cancel'], cancelButtonIndex: 1 },
      expect.any(Function),
    );
    expect(drawnSheets.first()).toBeUndefined();
    system.mock.calls[0]?.[1](0);
    expect(onSelect.mock.calls).toEqual([[0]]);
    const close = windowLayers.add(jest.fn());
    showActionSheet({ options: ['Over a photo'] }, onSelect);
    close();
    expect(system).toHaveBeenCalledTimes(1);
    expect(drawnSheets.first()).toMatchObject({ options: ['Over a photo'] });

    // Whoever is led to another screen has made no choice, and the next sheet is the phone's own again.
    showActionSheet({ options: ['Album', 'Cancel'], cancelButtonIndex: 1 }, onSelect);
    const dismiss = jest.spyOn(ActionSheetIOS, 'dismissActionSheet').mockReturnValue();
    windowLayers.leave();
    windowLayers.leave();
    expect(dismiss).toHaveBeenCalledTimes(1);
    expect(onSelect.mock.calls).toEqual([[0], [1]]);
    expect(windowLayers.areOpen()).toBe(false);
  } else {
    expect(system).not.toHaveBeenCalled();
    expect(drawnSheets.first()).toMatchObject({
      options: ['Album', 'Cancel'],
      cancelButtonIndex: 1,
      onSelect,
    });
  }
});
