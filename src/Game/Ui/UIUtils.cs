using System.Globalization;
using Game.Services.Texts;

namespace Game.Ui;

/// <summary>How the interface writes numbers, times, names and prices, the same on every screen.</summary>
public static partial class UIUtils
{
    private const decimal Million = 1_000_000;
    private const decimal Billion = 1_000_000_000;

    public static string ToLevelString(int level, bool isMaxLevel = false) =>
        string.Create(CultureInfo.InvariantCulture, $"{(isMaxLevel ? "Max." : "Lv.")}{level:n0}");

    /// <summary>An account among several: "Rowan(Lv. 35)".</summary>
    public static string ToNameWithLevel(string? name, int level) => string.Create(CultureInfo.InvariantCulture, $"{name}(Lv. {level})");

    /// <summary>Whole below a million, then "12.34M", "123.4M" and "1.23B". Never rounded up: nobody shall miss a coin.</summary>
    public static string ToMonetary(long amount) => amount switch
    {
        < (long)Million => amount.ToString("n0", CultureInfo.InvariantCulture),
        < 100 * (long)Million => Cut(amount / Million, 2, STR.Monetary.M2),
        < (long)Billion => Cut(amount / Million, 1, STR.Monetary.M1),
        _ => Cut(amount / Billion, 2, STR.Monetary.B2),
    };

    /// <summary>A chance in percent, "12.50%". The smallest one is not rounded down to nothing.</summary>
    public static string ToRateString(float percent) =>
        string.Create(CultureInfo.InvariantCulture, $"{MathF.Ceiling(percent * 10_000) / 10_000:F2}%");

    /// <summary>A share with at most one decimal, "12.5%".</summary>
    public static string ToPercentString(float share) => string.Create(CultureInfo.InvariantCulture, $"{share * 100:0.#}%");

    /// <summary>A part of a whole in percent, "33.33%".</summary>
    public static string ToShareString(float part, float whole) => string.Create(CultureInfo.InvariantCulture, $"{(whole > 0 ? part / whole * 100 : 0):F2}%");

    /// <summary>A text whose key says how much is left; a second form of each says "left" too.</summary>
    private static string Remaining(string key, bool isRemainingTxt, params object[] values) =>
        LocalText.GetStringFormat($"Common_Remaining_Time_{key}{(isRemainingTxt ? "_Txt" : "")}", values);

    private static string Cut(decimal value, int decimals, string format)
    {
        decimal step = decimals == 1 ? 10 : 100;
        return string.Format(CultureInfo.InvariantCulture, format, decimal.Truncate(value * step) / step);
    }
}
