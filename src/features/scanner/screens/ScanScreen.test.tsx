import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { useParams } from '@/navigation/useAppNavigation';
import type { BarcodeCameraProps, CameraPermission } from '@/platform/BarcodeCameraTypes';
import { isHybris } from '@/root';
import { special } from '@/testing/catalogue';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { ScanScreen } from './ScanScreen';

let camera: BarcodeCameraProps | undefined;
let permission: CameraPermission;

vi.mock('@/platform/BarcodeCamera', () => ({
  checkCamera: async () => permission,
  requestCamera: async () => 'granted',
  BarcodeCamera: (props: BarcodeCameraProps) => {
    camera = props;
    return null;
  },
}));

const [{ barcode, sku }] = special.standard.colours[0].skus;

let visits: object[];

function ProductPage() {
  const params = useParams();
  visits.push(params);
  return <Text>product</Text>;
}

const lookUps = () =>
  sandbox.shared.requests.filter(({ path }) => /products\/basic|\/queries/.test(path)).length;

beforeEach(async () => {
  runAs();
  visits = [];
  camera = undefined;
  permission = 'granted';
  await renderScreen(ScanScreen, { others: { productDetails: ProductPage } });
  await waitFor(() => expect(camera).toBeDefined());
});

const press = (id: string) => act(async () => void fireEvent.click(screen.getByTestId(id)));

async function type(code: string): Promise<void> {
  await press('btnEnterBarcode');
  const field = await screen.findByTestId('txtBarcode');
  await act(async () => void fireEvent.change(field, { target: { value: code } }));
  await press('btnFindProduct');
}

test('ten reads of one label open its product once', async () => {
  const before = lookUps();
  await act(async () => {
    for (let read = 0; read < 10; read++) camera!.onRead(barcode);
  });
  await screen.findByText('product');
  expect(visits).toEqual([expect.objectContaining(isHybris ? { code: barcode } : { skuId: sku })]);
  expect(lookUps()).toBe(before + 1);
});

test('a typed number is looked up; without one the sheet stays open', async () => {
  const before = lookUps();
  await type('');
  expect(screen.getByTestId('txtBarcode')).toBeTruthy();
  expect(lookUps()).toBe(before);

  await act(
    async () => void fireEvent.change(screen.getByTestId('txtBarcode'), { target: { value: barcode } }),
  );
  await press('btnFindProduct');
  await screen.findByText('product');
  expect(visits).toHaveLength(1);
});

test('an unknown barcode shows a message, and the camera pauses meanwhile', async () => {
  await act(async () => camera!.onRead('4006381333931'));
  await screen.findByTestId('barcodeUnknown');
  expect(camera?.isPaused).toBe(true);
  expect(visits).toHaveLength(0);
});

test('a failed look-up is not repeated at once, and can be tried again later', async () => {
  const send = vi.fn(async () => new Response('', { status: 500 }));
  sendThrough(send);
  await act(async () => camera!.onRead(barcode));
  await waitFor(() => expect(camera?.isPaused).toBe(false));
  expect(screen.queryByTestId('barcodeUnknown')).toBeNull();
  const calls = send.mock.calls.length;
  // The label is still in front of the camera.
  await act(async () => camera!.onRead(barcode));
  expect(send).toHaveBeenCalledTimes(calls);

  sendThrough(async (input, init) => sandbox.fetch(new Request(input, init)));
  const later = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
  await act(async () => camera!.onRead(barcode));
  later.mockRestore();
  await screen.findByText('product');
});

test('a camera that was allowed in the phone’s settings works when the shopper comes back', async () => {
  cleanup();
  permission = 'blocked';
  await renderScreen(ScanScreen);
  await screen.findByTestId('txtCameraError');
  const turn = (state: 'hidden' | 'visible') =>
    act(async () => {
      vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
      document.dispatchEvent(new Event('visibilitychange'));
    });
  await turn('hidden');
  await turn('visible');
  expect(screen.queryByTestId('btnEnterBarcode')).toBeNull();
  permission = 'granted';
  await turn('hidden');
  await turn('visible');
  expect(await screen.findByTestId('btnEnterBarcode')).toBeTruthy();
});
