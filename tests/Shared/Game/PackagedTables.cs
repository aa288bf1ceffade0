using Game.MetaTable;
using Game.Shell;
using QvMetaTable.Custom;

namespace Tests.Shared;

/// <summary>The game's own tables, loaded once for a class of tests.</summary>
public sealed class PackagedTables : IMetaTableHost, IAsyncLifetime
{
    private static readonly HttpClient Http = new();

    public PackagedTables() => Manager = new MetaTableManager(this, Http);

    public MetaTableManager Manager { get; }

    public string PackageFolder => ContentPackage.Folder;

    public bool IsLocalMetaTable => true;

    public string? ArchiveUrl => null;

    public int CountryCode => 82;

    /// <summary>Nothing is bought while tables load.</summary>
    IPackageStore IMetaTableHost.Store => null!;

    public Task InitializeAsync() => Manager.LoadAsyncForOnlyInGame();

    public Task DisposeAsync() => Task.CompletedTask;

    public void OfferRestart(string message) => Assert.Fail(message);
}
