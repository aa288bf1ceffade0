using QvValues;

namespace QvEngine.Drawing;

/// <summary>Arithmetic on packed colours whose parts are already multiplied by their opacity: blue, green, red and opacity in this order in memory.</summary>
internal static class Premultiplied
{
    public static uint Pack(Color color)
    {
        float alpha = Math.Clamp(color.A, 0, 1) * 255;
        return Part(color.B) | (Part(color.G) << 8) | (Part(color.R) << 16) | ((uint)(alpha + 0.5f) << 24);

        uint Part(float value) => (uint)((Math.Clamp(value, 0, 1) * alpha) + 0.5f);
    }

    /// <summary>All four parts times <paramref name="by"/> / 255, two at a time.</summary>
    public static uint Scale(uint color, uint by)
    {
        if (by == 255) return color;
        uint even = ((color & 0xFF00FF) * by) + 0x800080;
        uint odd = (((color >> 8) & 0xFF00FF) * by) + 0x800080;
        even = ((even + ((even >> 8) & 0xFF00FF)) >> 8) & 0xFF00FF;
        odd = (odd + ((odd >> 8) & 0xFF00FF)) & 0xFF00FF00;
        return even | odd;
    }

    /// <summary>The middle of four colours.</summary>
    public static uint Mean(uint a, uint b, uint c, uint d)
    {
        uint even = (a & 0xFF00FF) + (b & 0xFF00FF) + (c & 0xFF00FF) + (d & 0xFF00FF) + 0x20002;
        uint odd = ((a >> 8) & 0xFF00FF) + ((b >> 8) & 0xFF00FF) + ((c >> 8) & 0xFF00FF) + ((d >> 8) & 0xFF00FF) + 0x20002;
        return ((even >> 2) & 0xFF00FF) | ((odd << 6) & 0xFF00FF00);
    }

    /// <summary>What is seen when a colour lies on a ground.</summary>
    public static uint Over(uint color, uint ground) => color >> 24 == 255 ? color : color + Scale(ground, 255 - (color >> 24));
}
