using QvEngine.Drawing;
using QvValues;

namespace QvEngine.Animation.Emitters;

/// <summary>How a ribbon is painted: its width on the screen, its colours at the first and the last point, and the width's factor along the way.</summary>
internal readonly record struct RibbonLook(float Width, Color First, Color Last, Blend Blend, Curve? Shape = null);
