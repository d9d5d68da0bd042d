const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidColors, withDangerousMod } = require('expo/config-plugins');

/** Android marks notifications with a white drawing on a colour: from the app's icon it would make a white disc. */
module.exports = function withNotificationLook(config, { notificationIcon, notificationColor }) {
  const withColor = withAndroidColors(config, (colors) => {
    const color = { name: 'notification_icon_color', value: notificationColor };
    colors.modResults = AndroidConfig.Colors.assignColorValue(colors.modResults, color);
    return colors;
  });
  return withDangerousMod(withColor, [
    'android',
    (project) => {
      const { projectRoot, platformProjectRoot } = project.modRequest;
      const drawings = join(platformProjectRoot, 'app/src/main/res/drawable');
      mkdirSync(drawings, { recursive: true });
      copyFileSync(join(projectRoot, notificationIcon), join(drawings, 'notification_icon.xml'));
      return project;
    },
  ]);
};
