/*
 * Keeps a register of text fields and moves the focus between them. It stores refs and reads and
 * sorts them at each call, so no re-render is needed when fields come and go.
 */
import { useState } from 'react';
import type { TextInputInstance } from 'react-native';

import type { InputRef, KeyboardHandling } from './HandleKeyboardContext';

const DOCUMENT_POSITION_PRECEDING = 2;

// Fields can mount in any order, so the next one is found by its place on the screen.
const byPlace = (a: TextInputInstance, b: TextInputInstance) =>
  a.compareDocumentPosition?.(b) & DOCUMENT_POSITION_PRECEDING ? 1 : -1;

function createRegister(): Omit<KeyboardHandling, 'handleNode'> {
  const inputs = new Set<InputRef>();

  return {
    registerInputNode(input) {
      inputs.add(input);
      return () => void inputs.delete(input);
    },
    focusNextInput({ current }) {
      if (!current) return;
      const fields = [...inputs].flatMap((input) => input.current ?? []).sort(byPlace);
      // After the last field the index runs past the end, so current is blurred instead.
      const next = fields[fields.indexOf(current) + 1];
      if (next) next.focus();
      else current.blur();
    },
    focusInputByRef: (input) => input.current?.focus(),
  };
}

/**
 * The lazy initialiser runs once, so one register lasts through all re-renders.
 */
export function useInputsRefs() {
  return useState(createRegister)[0];
}
