namespace Game.Platform;

/// <summary>The legal notices about purchases.</summary>
public enum RefundRaw
{
    KRRaw,
    JPRaw,
    JPRawMoney,
}
