namespace Game.Platform;

/// <summary>The kinds of network addresses.</summary>
public enum ADDRESSFAM
{
    IPv4,
    IPv6,
}
