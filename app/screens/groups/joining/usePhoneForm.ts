import { useRef, useState } from 'react';

import { useRequestJoinRoom } from '@/hooks/api/chat/joining';
import { useRoomsFetch } from '@/hooks/api/chat/rooms';
import { mixpanel } from '@/services/analytics';
import { phoneCountries, type PhoneCountry } from '@/services/country';
import { eventBus, JOIN_GROUP_EVENTS, NOTIF_PERMISSION_POPUP_EVENTS } from '@/services/eventBus';

interface Values {
  groupId: string | null;
  phoneNum: string;
  phoneCountryCode: PhoneCountry;
}

const empty: Values = { groupId: null, phoneNum: '', phoneCountryCode: phoneCountries[0] };

const isNumber = (text: string) =>
  /^[0-9]{5,16}$/.test(text) && Number(text) <= Number.MAX_SAFE_INTEGER;

/** The form that sends a phone number to a group's admins. */
export function usePhoneForm() {
  const { requestJoin, isSubmitting } = useRequestJoinRoom();
  const { data: rooms } = useRoomsFetch();
  const [values, setValues] = useState(empty);
  const [isVisible, setVisible] = useState(false);
  const change = (fields: Partial<Values>) => setValues((now) => ({ ...now, ...fields }));

  /**
   * The group that the form is open for: when a reply arrives it may be closed, or open for another
   * one.
   */
  const open = useRef<string | null>(null);
  const isThanked = useRef(false);

  const show = (groupId: string) => {
    open.current = groupId;
    isThanked.current = false;
    change({ groupId });
    setVisible(true);
  };
  const hide = () => {
    open.current = null;
    setVisible(false);
  };

  const { groupId, phoneNum, phoneCountryCode } = values;
  // Already a member: there is nothing to ask for.
  const isIn = rooms.some(({ id }) => id === groupId);
  const onSubmit = async () => {
    if (groupId === null) return;
    mixpanel.track('join_group_submit', { submit: phoneNum });
    const ext = parseInt(phoneCountryCode.phone.replace('+', ''), 10);
    const waNumber = { ext, number: Number(phoneNum) };
    if (!(await requestJoin({ roomId: groupId, waNumber }))) return;
    if (open.current === groupId) {
      isThanked.current = true;
      eventBus.emit(JOIN_GROUP_EVENTS.HIDE_JOIN_GROUP_FORM);
    } else if (open.current === null) {
      setValues(empty);
    }
  };

  return {
    phoneNum,
    phoneCountryCode,
    setPhoneNum: (text: string) => change({ phoneNum: text }),
    setPhoneCountryCode: (country: PhoneCountry) => change({ phoneCountryCode: country }),
    isVisible: isVisible && !isIn,
    show,
    hide,
    resetForm: () => setValues(empty),
    onSubmit,
    isSubmitting,
    isSubmitDisabled: !isNumber(phoneNum),
    /** To be called when the form has closed. Does nothing if the user has cancelled it. */
    showSuccess() {
      if (!isThanked.current) return;
      isThanked.current = false;
      eventBus.emit(JOIN_GROUP_EVENTS.SHOW_SUCCESS_JOIN_GROUP);
      if (rooms.length === 0) eventBus.emit(NOTIF_PERMISSION_POPUP_EVENTS.CHECK_NOTIF_PERMISSION);
    },
  };
}
