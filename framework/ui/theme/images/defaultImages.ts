/*
 * Gathers the bundled pictures in one table, whose keys are the names that the rest of the code
 * asks for. The `ImageName` type is read from these keys, so removing or renaming an entry turns
 * its typed uses into compile errors.
 */
import FitSize from './resources/DaVaz/FitSize.png';
import FitStyle from './resources/DaVaz/FitStyle.png';
import Mastectomy from './resources/DaVaz/Mastectomy.png';
import Nursing from './resources/DaVaz/Nursing.png';
import Sport from './resources/DaVaz/Sport.png';
import Wired from './resources/DaVaz/Wired.png';
import Wireless from './resources/DaVaz/Wireless.png';
import AndroidSplashScreen from './resources/AndroidSplashScreen/AndroidSplashScreen.png';
import IlvoCardBackground from './resources/IlvoCardBackground/IlvoCardBackground.png';
import IlvoCardBackgroundInfo from './resources/IlvoCardBackgroundInfo/IlvoCardBackgroundInfo.png';
import IlvoCardBackgroundRTL from './resources/IlvoCardBackgroundRTL/IlvoCardBackgroundRTL.png';
import IlvoCardHelloBackground from './resources/IlvoCardHelloBackground/IlvoCardHelloBackground.png';
import IlvoCardVipBackground from './resources/IlvoCardVipBackground/IlvoCardVipBackground.png';
import IlvoTierBackground from './resources/IlvoTierBackground/IlvoTierBackground.png';
import PermissionsRequestBackground from './resources/PermissionsRequestBackground/PermissionsRequestBackground.png';

/**
 * A shorthand entry takes its key from the import, so renaming the import renames the image as
 * well. `FitSizeActive` is spelled out because it shares the file of `FitSize`: both names give
 * one picture.
 */
export const defaultImages = {
  PermissionsRequestBackground,
  IlvoCardBackground,
  IlvoCardHelloBackground,
  IlvoCardVipBackground,
  IlvoCardBackgroundRTL,
  AndroidSplashScreen,
  IlvoCardBackgroundInfo,
  IlvoTierBackground,
  FitSize,
  FitSizeActive: FitSize,
  FitStyle,
  Mastectomy,
  Nursing,
  Sport,
  Wired,
  Wireless,
};
