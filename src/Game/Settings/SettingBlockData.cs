using QvEngine;
using QvMetaTable.Defines;
using QvValues;

namespace Game.Settings;

/// <summary>How the player wants the coloured blocks to look: with a large symbol, and each colour as dark as helps to tell them apart.</summary>
public sealed class SettingBlockData
{
    private const float Darkest = 70 / 255f;

    public bool UseSymbol { get; set; }

    public float RedDarknessRatio { get; set; } = 1;

    public float BlueDarknessRatio { get; set; } = 1;

    public float GreenDarknessRatio { get; set; } = 1;

    public float YellowDarknessRatio { get; set; } = 1;

    public float PurpleDarknessRatio { get; set; } = 1;

    /// <summary>The tint for a ratio: 1 leaves a block as it is painted.</summary>
    public static Color GetDarkness(float ratio)
    {
        float grey = float.Lerp(Darkest, 1, Math.Clamp(ratio, 0, 1));
        return new Color(grey, grey, grey);
    }

    /// <summary>The tint for a colour of blocks. Neutral ones go with the green.</summary>
    public Color GetDarknessFromColor(ColorType color)
    {
        switch (color)
        {
            case ColorType.Red: return GetDarkness(RedDarknessRatio);
            case ColorType.Yellow: return GetDarkness(YellowDarknessRatio);
            case ColorType.Blue: return GetDarkness(BlueDarknessRatio);
            case ColorType.Purple: return GetDarkness(PurpleDarknessRatio);
            case ColorType.Green or ColorType.Neutral: return GetDarkness(GreenDarknessRatio);
            default:
                Log.Warning("SortDropdownDataManager.ColorType is None or Null");
                return Color.White;
        }
    }
}
