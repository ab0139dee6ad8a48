/*
 * Restyles the notification card: the background of unread messages, the round badge and the line
 * heights. All sizes derive from the theme's spacing, so a change of that scale moves them too.
 */
import { moleculesStylesMap } from '@framework/assembly/lateTables';
import { extendStyles, type Overrides } from '@framework/assembly/overrides';

export const inboxOverrides: Overrides = {
  customMoleculesStyles: {
    notificationCardStyleCreator: extendStyles(
      moleculesStylesMap.notificationCardStyleCreator,
      (theme) => {
        const { background, buttons } = theme.getColors();
        const { x2, x4 } = theme.getSpacing();
        // An x2 of 8, for instance, gives a dot of 10. Width, height and radius share the value,
        // and a radius of at least half the side makes the square a circle.
        const dot = x2 + 2;
        return {
          unReadMessageBackground: { backgroundColor: background.option4 },
          badge: {
            width: dot,
            height: dot,
            borderRadius: dot,
            backgroundColor: buttons.primary.defaultFl,
          },
          title: { lineHeight: x4 },
          description: { lineHeight: x4 },
        };
      },
    ),
  },
};
