import { useRef, useState } from 'react';

/** Takes fields, or makes them from what the form holds by then. */
export type ChangeForm<Values> = (
  fields: Partial<Values> | ((now: Values) => Partial<Values>)
) => void;

/** What a form holds. `latest` has a change at once, `values` with the next drawing. */
export function useFormValues<Values extends object>(opened: Values) {
  const [values, setValues] = useState(opened);
  const latest = useRef(values);
  const change: ChangeForm<Values> = (fields) => {
    const now = latest.current;
    latest.current = { ...now, ...(typeof fields === 'function' ? fields(now) : fields) };
    setValues(latest.current);
  };
  return { values, latest, change };
}
