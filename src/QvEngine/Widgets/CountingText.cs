using System.Globalization;
using QvEngine.Drawing;

namespace QvEngine.Widgets;

/// <summary>Lets the number of the text on the same object run up or down to a new value.</summary>
public sealed class CountingText : Component
{
    private double _from;
    private double _start;
    private long _shown = long.MinValue;

    /// <summary>How the number is written; the screen sets this for the player's language.</summary>
    public Func<long, string> Format
    {
        get;
        set
        {
            field = value;
            // The same number looks different now.
            _shown = long.MinValue;
        }
    } = static number => number.ToString("N0", CultureInfo.InvariantCulture);

    public float Seconds { get; set; } = 0.6f;

    /// <summary>The number to run to.</summary>
    public long Value
    {
        get;
        set
        {
            _from = _shown == long.MinValue ? value : _shown;
            _start = Time.Now;
            field = value;
            if (!IsShown || Seconds <= 0) Write(value);
        }
    }

    /// <summary>Shows a number at once.</summary>
    public void Jump(long value)
    {
        Value = value;
        Write(value);
    }

    /// <inheritdoc />
    protected internal override void OnFrame()
    {
        if (_shown == Value) return;
        float t = MathF.Min(1, (float)((Time.Now - _start) / Seconds));
        Write(t >= 1 ? Value : (long)Math.Round(_from + ((Value - _from) * Ease.OutCubic(t))));
    }

    /// <inheritdoc />
    protected internal override void OnHidden()
    {
        if (_shown != long.MinValue) Write(Value);
    }

    private void Write(long number)
    {
        if (_shown == number) return;
        _shown = number;
        if (Get<Text>() is { } text) text.Value = Format(number);
    }
}
