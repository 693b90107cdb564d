/*
 * Extends the shared dayjs object with plugins and makes British English its locale, so it has to
 * run before code that uses them.
 */
import dayjs from 'dayjs';
import 'dayjs/locale/en-gb';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration from 'dayjs/plugin/duration';
import isBetween from 'dayjs/plugin/isBetween';
import isSameOrAfter from 'dayjs/plugin/isSameOrAfter';
import isSameOrBefore from 'dayjs/plugin/isSameOrBefore';
import utc from 'dayjs/plugin/utc';

export function configureDates() {
  const plugins = [
    isBetween,
    isSameOrBefore,
    advancedFormat,
    duration,
    isSameOrAfter,
    customParseFormat,
    utc,
  ];
  for (const plugin of plugins) dayjs.extend(plugin);
  // The name works only because the import of the locale above has registered it.
  dayjs.locale('en-gb');
}
