namespace QvEngine;

/// <summary>
/// How movements begin and end, from 0 to 1. "In" begins slowly, "Out" ends slowly; Quad to Expo are ever stronger. Back goes a little too
/// far.
/// </summary>
public static class Ease
{
    private const float Overshoot = 1.7f;

    public static float Linear(float t) => t;

    public static float InSine(float t) => 1 - MathF.Cos(t * MathF.PI / 2);

    public static float OutSine(float t) => MathF.Sin(t * MathF.PI / 2);

    public static float InOutSine(float t) => (1 - MathF.Cos(t * MathF.PI)) / 2;

    public static float InQuad(float t) => t * t;

    public static float OutQuad(float t) => Turn(InQuad, t);

    public static float InOutQuad(float t) => Join(InQuad, t);

    public static float InCubic(float t) => t * t * t;

    public static float OutCubic(float t) => Turn(InCubic, t);

    public static float InOutCubic(float t) => Join(InCubic, t);

    public static float InQuart(float t) => t * t * t * t;

    public static float OutQuart(float t) => Turn(InQuart, t);

    public static float InExpo(float t) => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1));

    public static float OutExpo(float t) => Turn(InExpo, t);

    public static float InBack(float t) => t * t * (((Overshoot + 1) * t) - Overshoot);

    public static float OutBack(float t) => Turn(InBack, t);

    /// <summary>The same movement the other way round.</summary>
    private static float Turn(Func<float, float> ease, float t) => 1 - ease(1 - t);

    /// <summary>The first half as it is, the second half turned round.</summary>
    private static float Join(Func<float, float> ease, float t) => t < 0.5f ? ease(2 * t) / 2 : 1 - (ease(2 - (2 * t)) / 2);
}
