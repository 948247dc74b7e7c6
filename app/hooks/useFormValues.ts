import { useRef, useState } from 'react';

/** Changed fields, or a function of the latest values that returns them. */
export type FormChange<Values> = Partial<Values> | ((now: Values) => Partial<Values>);
export type ChangeForm<Values> = (fields: FormChange<Values>) => void;

export const withChange = <Values extends object>(now: Values, fields: FormChange<Values>) => ({
  ...now,
  ...(typeof fields === 'function' ? fields(now) : fields),
});

/** The values of a form. `latest` changes at once, `values` with the next render. */
export function useFormValues<Values extends object>(opened: Values) {
  const [values, setValues] = useState(opened);
  const latest = useRef(values);
  const change: ChangeForm<Values> = (fields) => {
    latest.current = withChange(latest.current, fields);
    setValues(latest.current);
  };
  return { values, latest, change };
}
