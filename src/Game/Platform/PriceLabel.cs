using System.Globalization;

namespace Game.Platform;

/// <summary>A price of the store as players read it.</summary>
internal static class PriceLabel
{
    private const decimal MicroUnits = 1_000_000;

    /// <summary>"KRW1,100" or "USD4.99": decimals only when there are any.</summary>
    public static string Write(string currency, long price)
    {
        decimal amount = price / MicroUnits;
        return currency + amount.ToString(decimal.IsInteger(amount) ? "n0" : "n2", CultureInfo.CurrentCulture);
    }
}
