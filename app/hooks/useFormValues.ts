import { useRef, useState } from 'react';

/** Takes changed fields, or a function of the latest values. */
export type ChangeForm<Values> = (
  fields: Partial<Values> | ((now: Values) => Partial<Values>)
) => void;

/** The values of a form. `latest` changes at once, `values` with the next render. */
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
