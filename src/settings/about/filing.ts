import { VARIANT } from '@/core/config/variant';

import editions from '../../../editions.json';
import { OPERATOR_COMPANY } from '../legal/operator';

/** Under this number the state's register names the app and who runs it. */
export const FILING_NUMBER = process.env.EXPO_PUBLIC_FILING_NUMBER || '示例ICP备20260000号-1A';
export const FILING_LOOKUP_URL = process.env.EXPO_PUBLIC_FILING_LOOKUP_URL || 'https://beian.miit.gov.cn';

/** The app as it is entered there. */
export const APP_FILING = {
  company: OPERATOR_COMPANY,
  android: {
    packageName: editions[VARIANT].androidPackage,
    /** Of the certificate that signs the release; a build for trying out has none. */
    certificateMd5: process.env.EXPO_PUBLIC_ANDROID_CERTIFICATE_MD5,
  },
};
