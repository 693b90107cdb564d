import dayjs from 'dayjs';
import { ukDay } from '@/components/formatters';
import { isBankHoliday } from './bankHolidays';

type TimeOfDay = { hour: number; minute: number };
type OpeningPeriod = { from: TimeOfDay; to: TimeOfDay };
/** Opening hours by weekday, from 1 for Monday. Without an entry, the line is closed on that day. */
type DayMap = Partial<Record<number, OpeningPeriod>>;

const at = (hour: number, minute = 0): TimeOfDay => ({ hour, minute });

/** Opening hours of single dates. They take precedence over bank holidays. */
export const CUSTOM_WORKING_HOURS: Partial<Record<string, OpeningPeriod>> = {
  '2023-12-26': { from: at(10), to: at(16) },
  '2024-01-01': { from: at(10), to: at(16) },
};

export const convertWeekdaySaturday = (weekday: OpeningPeriod, saturday: OpeningPeriod): DayMap => ({
  1: weekday,
  2: weekday,
  3: weekday,
  4: weekday,
  5: weekday,
  6: saturday,
});

const dateKey = (date: Date) => dayjs(date).format('YYYY-MM-DD');

const writeTime = (date: Date, { hour, minute }: TimeOfDay) =>
  dayjs(date).hour(hour).minute(minute).second(0).format('h:mma');

/** Today's date in the UK, as a date in the phone's time zone. */
function ukToday() {
  const { day, month, year } = ukDay();
  return new Date(year, month - 1, day, 12);
}

/** The opening hours of a phone line. */
export class ServiceOpeningHours {
  constructor(
    private readonly openingHours: DayMap,
    private readonly customOpenHours = CUSTOM_WORKING_HOURS,
  ) {}

  private getHours(date: Date) {
    const custom = this.customOpenHours[dateKey(date)];
    if (custom) return custom;
    return isBankHoliday(date) ? undefined : this.openingHours[date.getDay()];
  }

  isServiceOpenOnDate(date = ukToday()) {
    return this.getHours(date) !== undefined;
  }

  getServiceOpeningTimeTodayText(date = ukToday()) {
    const hours = this.getHours(date);
    if (!hours) return 'Closed today';
    return `Open today ${writeTime(date, hours.from)} - ${writeTime(date, hours.to)}`;
  }
}

const saturday = { from: at(9), to: at(17, 30) };
const memberServices = new ServiceOpeningHours(
  convertWeekdaySaturday({ from: at(8, 30), to: at(17, 30) }, saturday),
);

export const supportServiceHours = {
  memberServices,
  movingHome: memberServices,
  technicalSupport: new ServiceOpeningHours(convertWeekdaySaturday({ from: at(8), to: at(20) }, saturday)),
};
