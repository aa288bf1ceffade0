using Game.Platform;
using Game.Services;
using Game.Ui.Popups;
using QvEngine.Platform;
using QvMetaTable.Defines;

namespace Game.Shell;

/// <summary>What the platform asks of the rest of the game.</summary>
internal sealed class PlatformHost(GameService game) : IPlatformHost
{
    public bool IsOneStore => game.BuildConfig.IsOneStore;

    public bool IsHuawei => game.BuildConfig.IsHuawei;

    public string ServerName => game.CDNConfig.GetServerName();

    public bool IsDevServer => game.CDNConfig.IsDevServer;

    public bool IsReviewServer => game.CDNConfig.IsReviewServer;

    public bool ImportsPricesIndividually => game.CDNConfig.ImportIAPPriceIndividually;

    public bool HasAdverts => game.CDNConfig.AdMob;

    public long UserId => game.DataManager.User.UserId;

    public LocalizeType Language => game.MetaTableManager.SystemStringRepository.LocalizeType;

    public DateTime Today => Util.GetCurrentDateTime();

    public IEnumerable<string> ProductIds =>
        game.MetaTableManager.PackageShopRepository.GetValues().Select(package => game.MetaTableManager.PackageShopCustomRepository.GetProductId(package) ?? "");

    public string? AchievementOf(int missionId) => game.MetaTableManager.EventPartMissionRepository.Get(missionId)?.AchievementId;

    public bool IsSameServer(string name) => game.CDNConfig.CheckSameConnectedServer(name);

    public bool KnowsNation(string nation) => game.CDNConfig.ExistRegionInfo(nation);

    public void ShowMessage(string message) => game.PopupManager.OpenMessagePopup(message, isDimmedCloseable: true);

    public void AskBeforeLoss(string question, string deed, Action done) =>
        game.PopupManager.OpenMessagePopup_Deed("", question, deed, Stake.Loses, done, isDimmedCloseable: true);

    public void ShowToast(string message) => game.ToastManager.ShowSystemMsg(message);

    public void OpenUrl(string url) => Browser.Open(url);

    public void LeaveChat(Action done) => _ = SignOut(done);

    public void Restart() => game.Restart();

    /// <summary>The player's guild sees at once that they went. The chat takes leave first, for which it needs the session.</summary>
    private async Task SignOut(Action done)
    {
        // The way back to the title, which is done at once, lets go of the line.
        var auth = game.NetworkHandler.Client == null ? null : game.NetworkHandler.Auth;
        await game.ChatManager.Disconnect(done);
        auth?.LogoutAsync();
    }
}
