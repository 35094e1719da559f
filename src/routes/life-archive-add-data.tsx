export { LifeArchiveAddDataScreen as default } from '@/devices/add/LifeArchiveAddDataScreen';
