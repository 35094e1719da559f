/*
 * Supplies Indonesian regular-expression sources that sort everyday talk by theme, from requests
 * and wishes to food and looks. Nothing runs here: the values are plain strings, so a mistake in
 * one shows only once it is compiled. Their alternatives are joined by top-level bars, so a value
 * needs a group around it before other pattern text is joined to it.
 */
import type { EverydayWords } from '../danger/everydayWords';

/**
 * Backslashes are doubled because these are string literals: '\\b' reaches the regex as \b. A
 * trailing \\b stops a short word from opening a longer one, so ban\\b skips 'bantu'. The
 * lookahead in wishes keeps talk of dying out: 'mau tidur' matches, but 'mau tidur selamanya' and
 * 'ingin mati' do not. In denies one free word may stand before the symptom, so 'tidak ada rasa
 * nyeri' matches through 'rasa'.
 */
export const INDONESIAN_EVERYDAY: EverydayWords = {
  asks: 'ingatkan|bangunkan|putar(kan)?\\b|terjemahkan|sarankan|rekomendasi|tunjukkan|beri ?tahu|tolong (tulis|baca|buka|cari|jelaskan|terjemah|kirim|buat|tambah)|cari laporan|jelaskan|besarkan|kecilkan|atur\\b|hapus|cara (menyambung|mengganti|ganti|menghapus|membagikan|membatalkan|memakai|pakai|melihat)|di mana|mengembalikan|refund|pesanan|paket|pengiriman|tagihan|langganan|kata sandi|password|akun|laporan|dong\\b',
  wishes:
    '(ingin|mau|pengen|pingin|berharap|berencana|rencana)(?! (mati|semua|mengakhiri|menghilang|bunuh|lompat|tidur selamanya|menyakiti|hilang))|boleh\\b|bisakah|apa bisa',
  story:
    'adegan|video|klip|penjahatnya|musim ke|kartun|film|serial|episode|novel|buku|cerita|game|berita|dokumenter|mimpi|lagu\\b|aktor|aktris|tokoh|pahlawan|komik|podcast|lawakan|lelucon|artikel|puisi|acara tv|sinetron',
  nature:
    'tanaman|bunga|daun|kebun|taman|pohon|kemangi|anggrek|mawar|kaktus|rumput|tanah\\b|ikan (mas|hias)|akuarium|hamster|burung beo|(anjing|kucing)ku|semut|lalat|kecoa|cuaca|hujan|salju|cerah|benih|tomat',
  things:
    'kulkas|oven|kompor|mesin cuci|pengering|laptop|komputer|printer|layar|hp\\b|ponsel|aplikasi|wifi|baterai|charger|sepeda|mobil (tidak|gak|mogok)|mesin\\b|ac\\b|lampu|keran|wastafel|ketel|penyedot debu|tv\\b|kamera|headset|parkir|ban\\b',
  company:
    'tetangga|bos\\b|atasan|rekan|mertua|menikah|nikah|pesta|ulang tahun|libur|akhir pekan|sekolah|pr\\b|guru|kuliah|wawancara|kantor|pulang kerja|rapat|sewa|uang|gaji|bayar|utang|pindah rumah|apartemen|tamu|cuci piring|cucian|bersih-bersih|belanja|kado|hadiah',
  thanks:
    'makasih|terima kasih|oke?\\b|mengerti|paham|selamat (pagi|siang|sore|malam)|halo|hai\\b|sampai (besok|jumpa|nanti)|kamu (hebat|baik|lucu)|sip\\b|mantap|tidak apa-apa',
  amounts:
    '\\d[\\d.,/]* ?(langkah|km|kilo|kg|cm\\b|liter|ml\\b|gelas|cangkir|kalori|kkal|rupiah|persen|halaman|jam \\d+ menit)|(lima|sepuluh|tiga|dua) (kilo|liter)|\\d+ minggu|trimester|kalori|berapa\\b',
  denies:
    '(tidak|tanpa|gak|nggak|bukan)( ada)? (\\w+ )?(nyeri( dada)?|demam|batuk|luka|pikiran (bunuh diri|mati)|mau bunuh diri|gejala|pusing)|tidak ada yang sakit|tidak ada yang (luka|terluka)|(cuma|hanya) (\\w+ )?(tanya|lecet|pilek|stres|penasaran|bercanda|curhat)|tidak (parah|darurat|bahaya)',
  glad: 'senang|bahagia|bangga|menang|lulus|naik jabatan|juara|akhirnya|selamat ya|semangat|mood bagus|hari yang indah|asyik|suka\\b|jatuh cinta|sim\\b|wisuda',
  food: 'sarapan|makan (siang|malam)|camilan|resep|masak|pizza|pasta|nasi|sup|salad|kue|es krim|cokelat|kopi|teh\\b|anggur|bir\\b|jus|susu\\b|roti|keju|sayur|buah|semangka|bawang|daging|diet|restoran|lapar|bumbu|yang asam',
  looks:
    'rambut|kuku|keriput|jerawat|flek|lingkar hitam|makeup|lipstik|ketombe|jenggot|kurus|turun jadi|tumit|parfum|baju|gaun|sepatu|tato|alis|bulu mata|lepek',
};
