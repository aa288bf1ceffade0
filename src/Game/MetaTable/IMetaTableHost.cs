using QvMetaTable.Custom;

namespace Game.MetaTable;

/// <summary>What the loading of the tables needs of the game around it.</summary>
public interface IMetaTableHost
{
    /// <summary>The read-only folder of the files that came with the game.</summary>
    string PackageFolder { get; }

    /// <summary>Whether the tables that came with the game are played instead of those on the content host.</summary>
    bool IsLocalMetaTable { get; }

    /// <summary>The folder on the content host that has the tables for this version of the game, or null when the host names none.</summary>
    string? ArchiveUrl { get; }

    /// <summary>The telephone code of the player's country. Some goods and stories are for some countries only.</summary>
    int CountryCode { get; }

    /// <summary>The store that sells packages for money.</summary>
    IPackageStore Store { get; }

    /// <summary>Shows a message that cannot be passed by: the only way out starts the game again.</summary>
    void OfferRestart(string message);
}
