import { Fragment, type ReactNode } from 'react';
import { useLate } from '../hooks/useLate';

type Section = {
  name: string;
  /** Its height isn't known yet. */
  isLoading?: boolean;
  content: ReactNode;
};

/** Sections of a screen. Each appears once those above it have their height. Late ones go below the others. */
export function Sections({ sections }: { sections: readonly Section[] }) {
  const late = useLate(sections.filter(({ isLoading }) => isLoading).map(({ name }) => name));
  const isLate = ({ name }: Section) => late.includes(name);
  const ordered = [...sections.filter((section) => !isLate(section)), ...sections.filter(isLate)];
  const loading = ordered.findIndex(({ isLoading }) => isLoading);
  const shown = loading === -1 ? ordered : ordered.slice(0, loading + 1);
  return shown.map(({ name, content }) => <Fragment key={name}>{content}</Fragment>);
}
