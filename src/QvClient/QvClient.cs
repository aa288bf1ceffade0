using QvSdk.Generated;
using QvSdk.Push;

namespace QvSdk;

/// <summary>The game's line to its server: a group of methods for each service, the push channel, and the server's time.</summary>
public sealed class QvClient
{
    public QvClient(string host, string webSocketHost, ITransportEventHandler? transportEventHandler, LogLevel level)
        : this(host, webSocketHost, null, transportEventHandler, level)
    {
    }

    /// <param name="host">Paths are appended as they stand, so it has no "/" at its end; nor has the static host.</param>
    public QvClient(string host, string webSocketHost, string? staticResourceHost, ITransportEventHandler? transportEventHandler, LogLevel level)
    {
        Impl = new QvClientImpl(host, webSocketHost, staticResourceHost, transportEventHandler, level);
    }

    /// <summary>What the groups share: hosts, session and time-out.</summary>
    public QvClientImpl Impl { get; }

    /// <inheritdoc cref="QvClientImpl.LatestResponseDateTime"/>
    public DateTime? LatestResponseDateTime => Impl.LatestResponseDateTime;

    public Banner Banner => new(Impl);
    public Maintenance Maintenance => new(Impl);
    public Notice Notice => new(Impl);
    public Auth Auth => new(Impl);
    public Chat Chat => new(Impl);
    public Member Member => new(Impl);
    public Campaign Campaign => new(Impl);
    public ChallengeTower ChallengeTower => new(Impl);
    public Expedition Expedition => new(Impl);
    public FleaMarket FleaMarket => new(Impl);
    public League League => new(Impl);
    public Postbox Postbox => new(Impl);
    public Skyisland Skyisland => new(Impl);
    public Guild Guild => new(Impl);
    public Helper Helper => new(Impl);
    public Store Store => new(Impl);
    public Tavern Tavern => new(Impl);
    public Hero Hero => new(Impl);
    public Inventory Inventory => new(Impl);
    public Mission Mission => new(Impl);
    public Notification Notification => new(Impl);
}
