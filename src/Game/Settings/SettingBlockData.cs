using QvCore.Puzzle.Common;
using QvEngine;
using QvMetaTable.Defines;
using QvValues;

namespace Game.Settings;

/// <summary>How the player wants the coloured blocks to look: with a large symbol, and each colour as dark as helps to tell them apart.</summary>
public sealed class SettingBlockData
{
    private const float Darkest = 70 / 255f;

    private readonly float[] _ratios = [1, 1, 1, 1, 1];

    public bool UseSymbol { get; set; }

    public float RedDarknessRatio { get => GetRatio(BlockType.Red); set => SetRatio(BlockType.Red, value); }

    public float BlueDarknessRatio { get => GetRatio(BlockType.Blue); set => SetRatio(BlockType.Blue, value); }

    public float GreenDarknessRatio { get => GetRatio(BlockType.Green); set => SetRatio(BlockType.Green, value); }

    public float YellowDarknessRatio { get => GetRatio(BlockType.Yellow); set => SetRatio(BlockType.Yellow, value); }

    public float PurpleDarknessRatio { get => GetRatio(BlockType.Purple); set => SetRatio(BlockType.Purple, value); }

    /// <summary>The tint for a ratio: 1 leaves a block as it is painted.</summary>
    public static Color GetDarkness(float ratio)
    {
        float grey = float.Lerp(Darkest, 1, Math.Clamp(ratio, 0, 1));
        return new Color(grey, grey, grey);
    }

    /// <summary>How bright one of the five colours is: 0 for the darkest, 1 for as it is painted.</summary>
    public float GetRatio(BlockType color) => _ratios[color - BlockType.Red];

    public void SetRatio(BlockType color, float ratio) => _ratios[color - BlockType.Red] = ratio;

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
