import { cleanup, configure } from '@testing-library/react';

configure({ asyncUtilTimeout: 10_000 });

afterEach(cleanup);
