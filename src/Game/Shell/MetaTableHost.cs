/*
 * Answers what the table loader asks by reading the given game's build settings, CDN settings and
 * services at each call, so a changed setting shows at the next read.
 */
using Game.MetaTable;
using Game.Services.Texts;
using QvMetaTable.Custom;

namespace Game.Shell;

/// <summary>What the loading of the tables asks of the rest of the game.</summary>
internal sealed class MetaTableHost(GameService game) : IMetaTableHost
{
    public string PackageFolder => game.BuildConfig.PackageFolder;

    public bool IsLocalMetaTable => game.BuildConfig.IsLocalMetaTable;

    /// <summary>
    /// Null when the CDN settings hold no table info.
    /// </summary>
    public string? ArchiveUrl => game.CDNConfig.GetMetaTableInfo()?.URL;

    public int CountryCode => (int)ValidateNationLanguage.GetCountryCode();

    public IPackageStore Store => game.PlatformService.PackageStore;

    public void OfferRestart(string message) => game.PopupManager.OpenMessagePopup(message, game.Restart);
}
