using System.Globalization;
using Game.Services.Texts;
using Game.Settings;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Auth;
using QvApiModels.Member;

namespace Game.Features.Account;

/// <summary>One player, several regions: which one to go on with. The choice starts the game again there.</summary>
public sealed class AccountSelectContent : ContentBase
{
    private const int MostAccounts = 3;

    /// <summary>Those of the first three that have a region.</summary>
    public IReadOnlyList<UserRegion> Accounts { get; private set; } = [];

    public void OnInitialize(LoginCharactersResponse response) => Accounts = [.. (response.Users ?? []).Take(MostAccounts).Where(static account => account.Region != 0)];

    /// <summary>At the start there is no way past it: a tap beside the popup or the back key would leave the player on a title that does nothing.</summary>
    public override void OnStartContent() => PopupManager.OpenPopup(PopupId.UserAccountSelect, popup => ((AccountSelectPopup)popup).OnInitialize(this), isDimmedCloseable: false);

    public void OnSelectAccount(UserRegion account) => PopupManager.OpenMessagePopup_YesNo(LocalText.GetString("Account_Change_Notice"), () =>
    {
        // The platform knows who signed in, so the next start asks for nothing more.
        var game = GameService.Instance;
        HomeRegion.Value = account.Region;
        game.PlatformService.UserId = account.UserId.ToString(CultureInfo.InvariantCulture);
        game.Restart();
    });
}
