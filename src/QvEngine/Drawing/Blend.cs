namespace QvEngine.Drawing;

/// <summary>How colours meet what is already there. Both kinds share a batch.</summary>
public enum Blend
{
    Normal,

    /// <summary>Adds light: for glows, sparks and flashes.</summary>
    Additive,
}
