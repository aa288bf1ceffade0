namespace QvEngine.Widgets;

/// <summary>How the small movements of widgets begin and end, from 0 to 1.</summary>
internal static class Ease
{
    public static float OutQuad(float t) => 1 - ((1 - t) * (1 - t));

    public static float OutCubic(float t) => 1 - ((1 - t) * (1 - t) * (1 - t));

    /// <summary>Goes a little too far and comes back.</summary>
    public static float OutBack(float t, float overshoot = 1.7f)
    {
        float left = t - 1;
        return 1 + (((overshoot + 1) * left * left * left) + (overshoot * left * left));
    }
}
