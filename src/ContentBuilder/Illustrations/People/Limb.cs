using SkiaSharp;

namespace ContentBuilder.Illustrations.People;

/// <summary>Elbow and wrist, or knee and ankle.</summary>
/// <param name="X">The joint in its middle.</param>
/// <param name="Y">The joint in its middle.</param>
/// <param name="EndX">Its end.</param>
/// <param name="EndY">Its end.</param>
/// <param name="Turn">How hand or foot is turned: 0 follows the limb, or points to the right.</param>
/// <param name="Near">How much larger the end is because it comes towards the viewer.</param>
internal readonly record struct Limb(float X, float Y, float EndX, float EndY, float Turn = 0, float Near = 1)
{
    public SKPoint Joint => new(X, Y);

    public SKPoint End => new(EndX, EndY);
}
