using System.Globalization;

namespace QvEngine.Animation;

/// <summary>
/// How a value comes from one key to the next: its speed when it leaves and when it arrives, where 1 is the even pace. All the usual easings
/// up to the cubic ones are such a pair.
/// </summary>
internal readonly record struct KeyCurve(float Leave, float Arrive)
{
    public static readonly KeyCurve Linear = new(1, 1);

    /// <summary>Holds the old value and jumps when the key's time has come.</summary>
    public static readonly KeyCurve Step = new(float.NaN, 0);

    /// <summary>Reads a name such as "smooth", or the two speeds as "leave:arrive". False: the text is no curve.</summary>
    public static bool TryParse(ReadOnlySpan<char> text, out KeyCurve curve)
    {
        curve = text switch
        {
            "linear" => Linear,
            "step" => Step,
            "smooth" => new(0, 0),
            "inQuad" => new(0, 2),
            "outQuad" => new(2, 0),
            "inCubic" => new(0, 3),
            "outCubic" => new(3, 0),
            "inBack" => new(0, 4.7f),
            "outBack" => new(4.7f, 0),
            _ => default,
        };
        if (curve != default || text is "smooth") return true;
        int colon = text.IndexOf(':');
        if (colon < 0 || !TryParse(text[..colon], out float leave) || !TryParse(text[(colon + 1)..], out float arrive)) return false;
        curve = new KeyCurve(leave, arrive);
        return true;
    }

    /// <summary>From the part of the time that has passed to the part of the way.</summary>
    public float At(float t)
    {
        if (float.IsNaN(Leave)) return t < 1 ? 0 : 1;
        return t * (Leave + (t * (3 - (2 * Leave) - Arrive + (t * (Leave + Arrive - 2)))));
    }

    private static bool TryParse(ReadOnlySpan<char> text, out float number) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number);
}
