namespace Game.Services.Texts;

/// <summary>Forms of texts that are the same in every language.</summary>
public static class STR
{
    /// <summary>Large amounts of money: millions with one or two decimals, and billions.</summary>
    public static class Monetary
    {
        public const string M1 = "{0:#.0}M";
        public const string M2 = "{0:#.00}M";
        public const string B2 = "{0:#.00}B";
    }
}
