/** The keypad of a safe from near; the bundle draws it with `keypadPictures` of "levelCom/art". */
import { Text, Title } from '#art/parts';
import { Button, Node } from '#engine';
import { CloseUp, Moving, Picture, shake } from '#game/parts';
import { Keypad } from '../script/index.ts';

const rows = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
  ['del', '0', 'ok'],
];
const words: Record<string, string> = { del: '删除', ok: '确定' };

interface KeypadLockProps {
  digits: number;
  isTill?: boolean;
}

export const KeypadLock = ({ digits, isTill = false }: KeypadLockProps) => (
  <CloseUp name="passwordUI" backdrop="passwordUIMask" hint="点旁边，先去别处看看">
    <Node name="keypad">
      <Keypad isTill={isTill} />
      <Picture name="plate" art="lock" />
      <Moving name="display" clips={{ wrong: shake }} at={[0, 233]}>
        <Node name="passwordRoot">
          {Array.from({ length: digits }, (_, place) => (
            <Title name={`digit_${place}`} text="" letters={76} at={[(place - (digits - 1) / 2) * 110, 0]} />
          ))}
        </Node>
        <Title name="erroMsg" text="密码错误" letters={52} colour="#ffb0a0" />
      </Moving>
      <Node name="keyRoot">
        {rows.flatMap((names, row) =>
          names.map((name, column) => (
            <Picture name={name} art="key" at={[(column - 1) * 154, 96 - row * 126]}>
              <Button transition="scale" pressedScale={0.92} />
              <Text name="word" text={words[name] ?? name} letters={name.length > 1 ? 40 : 60} at={[0, 4]} />
            </Picture>
          )),
        )}
      </Node>
    </Node>
  </CloseUp>
);
