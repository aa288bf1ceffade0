using Game.MetaTable;
using QvMetaTable.Custom;

namespace Game.Shell;

/// <summary>What the loading of the tables asks of the rest of the game.</summary>
internal sealed class MetaTableHost(GameService game) : IMetaTableHost
{
    public string PackageFolder => game.BuildConfig.PackageFolder;

    public bool IsLocalMetaTable => game.BuildConfig.IsLocalMetaTable;

    public string? ArchiveUrl => game.CDNConfig.MetaTableUrl;

    public int CountryCode => game.PlatformService.CountryCode;

    public IPackageStore Store => game.PlatformService.PackageStore;

    public void OfferRestart(string message) => game.PopupManager.OpenMessagePopup(message, game.Restart);
}
