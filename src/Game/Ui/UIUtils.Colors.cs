using QvEngine.Drawing;
using QvMetaTable.Defines;
using QvValues;

namespace Game.Ui;

/// <content>Prices that the player can pay or not, and colours.</content>
public static partial class UIUtils
{
    private static readonly Color Brown = Color.Parse("#6B3F2E");
    private static readonly Color Lack = Color.Parse("#E02A4B");

    /// <summary>On a picture or a key: white, or red when there is too little.</summary>
    /// <returns>Whether there is too little.</returns>
    public static bool CheckCurrencyLackW(Text text, long current, long needed) => CheckCurrencyLack(text, Color.White, current, needed);

    /// <summary>On cream: brown, or red when there is too little.</summary>
    /// <returns>Whether there is too little.</returns>
    public static bool CheckCurrencyLackBrown(Text text, long current, long needed) => CheckCurrencyLack(text, Brown, current, needed);

    /// <summary>In a colour of its own, or red when there is too little.</summary>
    /// <returns>Whether there is too little.</returns>
    public static bool CheckCurrencyLack(Text text, Color usual, long current, long needed)
    {
        bool lacks = current < needed;
        text.Color = lacks ? Lack : usual;
        return lacks;
    }

    /// <summary>The colour of a table's "RRGGBB". What is none is not seen.</summary>
    public static Color StringToColor(string text) => text.Length == 6 && Color.TryParse($"#{text}", out var color) ? color : Color.Clear;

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
}
