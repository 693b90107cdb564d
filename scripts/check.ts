/*
 * Starts all checks together and passes their results to `finish`.
 */
import { checks, finish, takeStep } from './steps';

void Promise.all(checks.map(takeStep)).then(finish);
