/*
 * Gathers the bundled pictures into the table that the theme expects as Images. The shorthand
 * properties make the import names the lookup keys, so renaming an import also renames the picture
 * for whoever asks for it.
 */
import type { Images } from '@framework/ui/theme/ThemeProvider';

import FitSize from './resources/DaVaz/FitSize.png';
import FitSizeActive from './resources/DaVaz/FitSizeActive.png';
import FitStyle from './resources/DaVaz/FitStyle.png';
import Mastectomy from './resources/DaVaz/Mastectomy.png';
import Nursing from './resources/DaVaz/Nursing.png';
import Sport from './resources/DaVaz/Sport.png';
import Wired from './resources/DaVaz/Wired.png';
import Wireless from './resources/DaVaz/Wireless.png';
import PermissionsRequestBackground from './resources/PermissionsRequestBackground/PermissionsRequestBackground.png';

export const images: Images = {
  PermissionsRequestBackground,
  FitSize,
  FitSizeActive,
  FitStyle,
  Mastectomy,
  Nursing,
  Sport,
  Wired,
  Wireless,
};
