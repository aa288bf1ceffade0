using QvEngine.Drawing;
using QvMetaTable.Defines;
using QvValues;

namespace Game.Ui;

/// <content>Prices that the player can pay or not, and colours.</content>
public static partial class UIUtils
{
    private static readonly Color Brown = Color.Parse("#3C3030");
    private static readonly Color Lack = Color.Parse("#A50000");
    private static readonly Color MaterialLack = Color.Parse("#FF1919");

    /// <summary>On a picture or a key: white, or red when there is too little.</summary>
    /// <returns>Whether there is too little.</returns>
    public static bool CheckCurrencyLackW(Text text, long current, long needed) => CheckCurrencyLack(text, Color.White, current, needed);

    /// <summary>The same with another colour than red, as a table's "RRGGBB".</summary>
    /// <returns>Whether there is too little.</returns>
    public static bool CheckCurrencyLackW(Text text, string lack, long current, long needed) => CheckLack(text, Color.White, StringToColor(lack), current, needed);

    /// <summary>For things instead of money, in a brighter red.</summary>
    /// <returns>Whether there is too little.</returns>
    public static bool CheckMaterialLackW(Text text, long current, long needed) => CheckLack(text, Color.White, MaterialLack, current, needed);

    /// <summary>On cream: brown, or red when there is too little.</summary>
    /// <returns>Whether there is too little.</returns>
    public static bool CheckCurrencyLackBrown(Text text, long current, long needed) => CheckCurrencyLack(text, Brown, current, needed);

    /// <summary>In a colour of its own, or red when there is too little.</summary>
    /// <returns>Whether there is too little.</returns>
    public static bool CheckCurrencyLack(Text text, Color usual, long current, long needed) => CheckLack(text, usual, Lack, current, needed);

    /// <summary>The colour of a table's "RRGGBB". What is none is not seen.</summary>
    public static Color StringToColor(string text) =>
        text.Length == 6 && Color.TryParse($"#{string.Concat(text.Select(static digit => char.IsAsciiHexDigit(digit) ? digit : '0'))}", out var color) ? color : Color.Clear;

    /// <summary>The colour of a number 0xRRGGBB.</summary>
    public static Color ToColor(int rgb) => new(((rgb >> 16) & 255) / 255f, ((rgb >> 8) & 255) / 255f, (rgb & 255) / 255f);

    /// <summary>Whose blocks hurt a colour most. None for what has no such enemy.</summary>
    public static ColorType GetStrongDamageColorType(ColorType type) => type switch
    {
        ColorType.Red => ColorType.Blue,
        ColorType.Yellow => ColorType.Purple,
        ColorType.Green => ColorType.Red,
        ColorType.Blue => ColorType.Green,
        ColorType.Purple => ColorType.Yellow,
        _ => ColorType.None,
    };

    /// <summary>Whether a colour has a mark of its own, for players who do not tell colours apart.</summary>
    public static bool IsUsingSymbolColorType(ColorType type) => type is >= ColorType.Red and <= ColorType.Purple;

    /// <summary>Greys pictures out together, or gives them their colours back.</summary>
    public static void SetUIEffectModeInGroup(ReadOnlySpan<Graphic> graphics, Rows.UIEffectMode mode)
    {
        foreach (var graphic in graphics) graphic.Effect = mode == Rows.UIEffectMode.GrayScale ? GreyEffect.Full : null;
    }

    private static bool CheckLack(Text text, Color usual, Color lack, long current, long needed)
    {
        bool lacks = current < needed;
        text.Color = lacks ? lack : usual;
        return lacks;
    }
}
