/// <reference types="expo/types/metro-require" />
import type { ComponentType } from 'react';

const files = require.context('./sections', false, /\.tsx$/);

/** Every file in `sections/` is a section. Its name is that of the file and of the component that the file exports. */
export const sectionNames = files.keys().map((file) => file.slice(2, -'.tsx'.length));

export const getSection = (name: string): ComponentType =>
  files<Record<string, ComponentType>>(`./${name}.tsx`)[name]!;
