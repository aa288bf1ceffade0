using QvMetaTable;

namespace LocalServer;

/// <summary>What a <see cref="GameServer"/> is started with.</summary>
public sealed record ServerOptions
{
    /// <summary>The SQLite file with all players. It is made when it is missing.</summary>
    public required string DatabaseFile { get; init; }

    /// <summary>What the content builder made: the tables, and the files that the content host serves.</summary>
    public required string PackageFolder { get; init; }

    /// <summary>0 takes a free one.</summary>
    public int Port { get; init; }

    /// <summary>Whether it is there for all who reach its port. Otherwise it answers only who has its <see cref="GameServer.Key"/>.</summary>
    public bool IsForAll { get; init; }

    /// <summary>
    /// The public key (PEM) of the store whose receipts count; those beside it whose names begin alike count too. They are read at each
    /// purchase, since the store may make its own later. Without any nothing that costs money is delivered.
    /// </summary>
    public string? StoreKeyFile { get; init; }

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Tables that are loaded already. Without them the server reads those of the package.</summary>
    public MetaTableService? Tables { get; init; }

    /// <summary>Hears of the server's own faults, on any thread. Players only ever get a code.</summary>
    public Action<string> LogError { get; init; } = Console.Error.WriteLine;

    /// <summary>Only tests put other dice here, so that none of them can fail by chance.</summary>
    internal Dice Dice { get; init; } = SecureDice.Shared;
}
