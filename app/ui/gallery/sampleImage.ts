/** The image is an inline SVG, because the gallery runs without a server. */
export const sampleImage = (number: number) => {
  const hue = (number * 67) % 360;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 200" preserveAspectRatio="xMidYMid slice">
    <rect width="300" height="200" fill="hsl(${hue} 55% 82%)"/>
    <circle cx="${60 + ((number * 50) % 180)}" cy="60" r="22" fill="hsl(${hue + 40} 90% 94%)"/>
    <path d="M0 140 Q70 70 150 130 T300 110 V200 H0Z" fill="hsl(${hue} 35% 55%)"/>
    <path d="M0 170 Q90 110 180 165 T300 150 V200 H0Z" fill="hsl(${hue} 40% 36%)"/>
  </svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
};
