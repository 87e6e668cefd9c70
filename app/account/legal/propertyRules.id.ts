import type { Translation } from '@/core/texts/translation'

import type { propertyRules as english } from './propertyRules.en'

export const propertyRules: Translation<typeof english> = {
  propertyRules: {
    title: 'PERATURAN PROPERTI',
    l1: 'Peraturan ini berlaku bagi semua orang yang menginap di atau mengunjungi properti yang dipesan melalui Rumora, baik secara harian, bulanan, maupun tahunan.',
    l2: 'Dengan memesan atau menempati properti, Anda menyetujui peraturan ini, juga atas nama orang-orang yang Anda bawa.',
    l3: 'Peraturan ini berlaku bersama Syarat dan Ketentuan, perjanjian sewa jika ada, dan tata tertib gedung. Jika terdapat perbedaan, yang berlaku adalah perjanjian sewa.',
    l4: 'Hotel memiliki peraturan sendiri yang dapat dibaca di halaman hotel dan di pesanan Anda.',
    def: {
      title: 'Definisi',
      l1: 'Dalam peraturan ini:',
      l2: 'a. <b>Properti</b> adalah apartemen, rumah, vila, atau kamar yang Anda pesan, termasuk perabot dan perlengkapannya.',
      l3: 'b. <b>Gedung</b> adalah gedung atau kompleks tempat Properti berada, termasuk area bersama seperti lobi, lift, tempat parkir, dan kolam renang.',
      l4: 'c. <b>Tamu</b> adalah orang yang memesan Properti dan semua orang yang terdaftar untuk menginap di sana.',
      l5: 'd. <b>Pengunjung</b> adalah orang yang memasuki Properti atas undangan Tamu tanpa terdaftar untuk menginap.',
      l6: 'e. <b>Pemilik</b> adalah orang atau perusahaan yang memiliki Properti atau berhak menyewakannya.',
      l7: 'f. <b>Rumora</b> adalah %{companyName}, termasuk petugasnya di Properti.',
      l8: 'g. <b>Deposit</b> adalah uang jaminan yang dibayar Tamu untuk masa menginap dan dapat dikembalikan.',
    },
    eligibility: {
      title: 'Syarat Menginap',
      l1: 'Untuk check-in, Tamu harus:',
      l2: 'berusia minimal 18 tahun;',
      l3: 'menunjukkan KTP atau paspor asli yang masih berlaku dengan nama yang sama seperti di pesanan;',
      l4: 'telah membayar pesanan atau cicilan pertamanya, serta Deposit jika ada.',
      l5: 'Anak-anak boleh menginap bersama orang dewasa yang terdaftar sebagai Tamu. Tamu asing juga wajib menunjukkan visa atau izin tinggal yang masih berlaku karena keberadaannya mungkin perlu dilaporkan ke kantor imigrasi.',
    },
    penalties: {
      title: 'Sanksi',
      l1: '<b>Jika Tamu atau Pengunjung melanggar peraturan ini, Tamu menanggung biaya yang timbul, seperti perbaikan, pembersihan khusus, dan denda dari pengelola gedung. Biaya tersebut dipotong dari Deposit, dan kekurangannya dibayar oleh Tamu.</b>',
    },
    overstay: {
      title: 'Keterlambatan Check-out',
      l1: 'Check-out paling lambat pukul 12.00 untuk sewa harian dan pukul 11.00 untuk sewa bulanan dan tahunan, kecuali pesanan mencantumkan waktu lain.',
      l2: 'Tamu yang tinggal lebih lama tanpa perpanjangan membayar tarif harian Properti untuk setiap hari keterlambatan, termasuk yang tidak genap sehari, serta kerugian Tamu berikutnya jika Properti tidak kosong tepat waktu.',
    },
    obligations: {
      title: 'Kewajiban Tamu',
      l1: 'Selama menginap, Tamu wajib:',
      l2: 'menjaga kebersihan Properti serta merawat perabot dan perlengkapannya;',
      l3: 'segera melaporkan kerusakan, kebocoran, dan barang yang hilang kepada Rumora;',
      l4: 'membayar cicilan, tagihan listrik dan air, serta biaya lain yang tercantum di pesanan tepat waktu.',
      l5: 'Saat check-in, Tamu memeriksa perabot, perlengkapan, dan kondisi Properti bersama petugas kami dan melaporkan apa pun yang kurang atau rusak.',
      l6: 'Saat check-out, Tamu mematikan semua alat listrik dan keran, merekam kondisi Properti dalam video, mengunci pintu, serta mengembalikan kunci dan kartu akses sesuai petunjuk di pesanan.',
    },
    restrictions: {
      title: 'Larangan',
      l1: 'Tamu dan Pengunjung <b>dilarang</b>:',
      l2: 'merokok di dalam Properti atau di tempat lain yang melarangnya;',
      l3: 'membawa hewan peliharaan, kecuali diizinkan di halaman properti;',
      l4: 'memiliki, menggunakan, atau memperjualbelikan narkotika, senjata, bahan peledak, atau barang terlarang lainnya;',
      l5: 'menggunakan Properti untuk prostitusi, perjudian, atau kegiatan lain yang melanggar hukum atau kesusilaan;',
      l6: 'mengadakan pesta atau mengganggu tetangga dengan suara bising, terutama pada malam hari;',
      l7: 'menjalankan usaha di Properti atau memakai alamatnya sebagai alamat usaha tanpa izin tertulis;',
      l8: 'merenovasi, mengecat, mengebor dinding, atau melakukan perubahan lain tanpa persetujuan tertulis;',
      l9: 'mengganti kunci, menggandakan kunci atau kartu akses, atau memberikan kode pintu kepada orang yang tidak terdaftar sebagai Tamu;',
      l10: 'membawa perabot atau perlengkapan keluar dari Properti, atau meninggalkan sampah dan barang pribadi di area bersama.',
      l11: 'Pelanggaran dapat mengakhiri masa menginap sesuai bagian 9. Rumora melaporkan tindak pidana kepada polisi.',
    },
    visitors: {
      title: 'Pengunjung dan Jumlah Tamu',
      l1: 'Jumlah orang yang menginap di Properti tidak boleh melebihi batas yang tercantum di halaman properti.',
      l2: 'Setiap orang yang bermalam harus didaftarkan terlebih dahulu sebagai Tamu.',
      l3: 'Pengunjung mengikuti jam kunjungan Gedung dan melapor kepada resepsionis atau petugas keamanan.',
      l4: 'Tamu bertanggung jawab atas semua tindakan Pengunjung di Properti dan Gedung.',
      l5: 'Rumora dan pengelola gedung dapat menolak Pengunjung yang tidak dapat menunjukkan identitas atau mengganggu orang lain.',
    },
    emergency: {
      title: 'Keadaan Darurat dan Akses',
      l1: 'Dalam keadaan darurat, seperti kebakaran, kebocoran, atau bahaya bagi keselamatan jiwa, Rumora, Pemilik, dan pengelola gedung dapat memasuki Properti tanpa pemberitahuan. Untuk perbaikan dan pemeriksaan, waktunya disepakati terlebih dahulu dengan Tamu.',
    },
    termination: {
      title: 'Pengakhiran Lebih Awal',
      l1: 'Rumora dapat mengakhiri masa menginap lebih awal, tanpa pengembalian uang sewa, jika Tamu:',
      l2: 'melanggar larangan dalam bagian 6;',
      l3: 'memberikan identitas palsu atau keterangan lain yang tidak benar;',
      l4: 'tidak membayar cicilan, tagihan, atau Deposit sampai tanggal jatuh tempo;',
      l5: 'membiarkan lebih banyak orang menginap daripada yang diizinkan, atau menyerahkan Properti kepada orang lain;',
      l6: 'merusak Properti dengan sengaja atau karena kelalaian berat;',
      l7: 'mengancam atau melecehkan tetangga, Tamu lain, atau petugas;',
      l8: 'diperintahkan pergi oleh pihak berwenang atau pengelola gedung karena suatu pelanggaran.',
      l9: 'Tamu kemudian meninggalkan Properti beserta semua barangnya paling lambat pada waktu yang kami beri tahukan. Kami menghubungi Tamu mengenai barang yang tertinggal; biaya pemindahan dan penyimpanannya ditanggung Tamu.',
    },
    release: {
      title: 'Tanggung Jawab atas Kehilangan dan Cedera',
      l1: 'Tamu dan Pengunjung menjaga barang berharganya sendiri, menggunakan fasilitas seperti kolam renang dan gym dengan hati-hati, dan mengawasi anak-anaknya di sana. Rumora hanya bertanggung jawab atas kehilangan, kerusakan, dan cedera yang disebabkan oleh kesalahan atau kelalaian Rumora.',
    },
    disputes: {
      title: 'Perselisihan',
      l1: 'Rumora dan Tamu terlebih dahulu menyelesaikan perselisihan secara musyawarah. Jika tidak tercapai kesepakatan dalam 30 hari, masing-masing pihak dapat mengajukannya ke Badan Penyelesaian Sengketa Konsumen (BPSK) atau pengadilan negeri yang berwenang.',
    },
    noTransfer: {
      title: 'Larangan Pengalihan',
      l1: 'Tamu tidak boleh menyewakan kembali Properti, atau menjual, meminjamkan, maupun mengalihkan pesanan kepada orang lain tanpa izin tertulis dari Rumora.',
    },
    law: {
      title: 'Hukum yang Berlaku',
      l1: 'Peraturan ini tunduk pada hukum Republik Indonesia.',
    },
    article: {
      title: 'Pengesampingan Pasal 1266',
      l1: 'Rumora dan Tamu mengesampingkan Pasal 1266 Kitab Undang-Undang Hukum Perdata, sehingga masa menginap dapat diakhiri sesuai bagian 9 tanpa putusan pengadilan.',
    },
    language: {
      title: 'Bahasa',
      l1: 'Peraturan ini dibuat dalam bahasa Indonesia dan bahasa Inggris. Jika terdapat perbedaan, yang berlaku adalah versi bahasa Indonesia.',
    },
  },
}
