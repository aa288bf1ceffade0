namespace QvMetaTable.Defines;

/// <summary>The currencies that the code itself knows by number.</summary>
public static class Currency
{
    /// <summary>Diamonds as a price, whichever kind pays it. Nothing ever grants this currency.</summary>
    public const int CONSUME_DIA_ID = 9100019;

    /// <summary>Diamonds that were not bought.</summary>
    public const int FREE_DIA_ID = 9100005;
}
