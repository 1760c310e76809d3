/** One cloth, from the first picture to the last: whoever looks knows whose kitchen it comes from. */
export const FlowerCloth = ({ width, height }: { width: number; height: number }) => (
  <g>
    <defs>
      <pattern id="flowers" width="46" height="40" patternUnits="userSpaceOnUse">
        <rect width="46" height="40" fill="#ffdc6a" />
        <g fill="#e5484f">
          {[
            [12, 11],
            [35, 30],
          ].map(([x, y]) => (
            <g transform={`translate(${x} ${y})`}>
              {[0, 72, 144, 216, 288].map(turn => (
                <ellipse cy="-5" rx="3.6" ry="4.8" transform={`rotate(${turn})`} />
              ))}
              <circle r="3" fill="#ffffff" />
            </g>
          ))}
        </g>
      </pattern>
    </defs>
    <rect x={-width / 2} y={-height / 2} width={width} height={height} rx="10" fill="url(#flowers)" />
  </g>
);
