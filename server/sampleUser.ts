/** Signs in by SMS code or by e-mail and password, on this machine alone. */
export const SAMPLE_USER = {
  id: '3d0c9f0e-6a52-4d0b-9a7e-5f2d1c8b7a01',
  phone: '13800000001',
  email: 'zhixia@chenglan.example',
  password: 'chenglan-2026',
};
