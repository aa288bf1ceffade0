namespace Game.Services.Delivery;

/// <summary>A game server, as the application's configuration names it.</summary>
public sealed record ServerInfo
{
    public string ServerName { get; init; } = "";

    public string Desc { get; init; } = "";

    /// <summary>Where requests go.</summary>
    public string Domain { get; init; } = "";

    /// <summary>Where the push channel connects.</summary>
    public string Chat { get; init; } = "";

    /// <summary>Where its files are.</summary>
    public string Storage { get; init; } = "";
}
