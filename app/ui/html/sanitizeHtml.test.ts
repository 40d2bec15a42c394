import { sanitizeHtml } from './sanitizeHtml';

test.each([
  [
    '<html><h4>Menu</h4><ul><li><b>Quenelle</b></li></ul></html>',
    '<h4>Menu</h4><ul><li><b>Quenelle</b></li></ul>',
  ],
  ['<p onclick="x()">a<script>x()</script><img src=x onerror="x()"></p>', '<p>a</p>'],
  ['<p>1 &lt; 2 &amp; &lt;b&gt;</p>', '<p>1 &lt; 2 &amp; &lt;b&gt;</p>'],
  ['<a href=" java&#9;script:x()">a</a><a href="DATA:text/html,x">b</a>', 'ab'],
  ["<a href='zinc.example/\"><b>'>a</a>", '<a href="zinc.example/&quot;&gt;&lt;b&gt;">a</a>'],
  ['<html><br><p> </p><ul><li></li></ul></html>', ''],
])('sanitizes %s', (html, expected) => expect(sanitizeHtml(html)).toBe(expected));
