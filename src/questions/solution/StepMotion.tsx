const MOTION = `
@keyframes zq-step-in { from { opacity: 0; transform: translateY(10px); } }
@keyframes zq-value-land { from { transform: scale(1.3); } }
.zq-step-in { animation: zq-step-in .3s ease-out; }
.zq-value-land { display: inline-block; animation: zq-value-land .28s ease-out; }
`;

/** How a new step comes in and its value lands, for the page while a step is shown. */
export function StepMotion() {
  return <style>{MOTION}</style>;
}
