using Game.Data;
using Game.Lobby;
using Game.Ui;
using Game.Ui.Pages;
using QvApiModels.ErrorCodes;
using QvMetaTable.Defines;
using QvSdk;

namespace Game.Features.Guilds;

/// <summary>
/// The guild's hall, and the ways from it to all that the guild does together. Whoever is no member any more is led out, wherever in the guild
/// they are.
/// </summary>
public sealed partial class GuildContent : ContentBase
{
    private GuildPage? _view;
    private bool _isChecking;

    private static LobbyScene Lobby => SceneController.LobbyScene!;

    public static void OnReqGuildInfo() => Enter(OfScene<GuildLobbyInfoContent>().OnStartContentAsync);

    public static void OnShop() => _ = Lobby.Territory.OnSelectShop(ShopType.Guild);

    public override void OnInitialize() => NetworkHandler.OnNetworkExceptionAction += OnRefused;

    public override async Task OnStartContentAsync()
    {
        // Without the ranking the hall says that it is being counted.
        await NetworkHandler.Await(static () => Task.WhenAll(DataManager.Guild.OnReqGetRankAsync(null), DataManager.Guild.GetGuildAsync()));
        if (IsGone) return;
        await PageManager.OpenPageAsync(PageId.Guild, page =>
        {
            _view = (GuildPage)page;
            _view.OnInitialize(this);
        });
        GuildAttendanceContent.ShowAttendanceRewardPopupIfnotReceived();
    }

    /// <summary>Looks whether the player is still a member. If not, closes everything of the guild and says so.</summary>
    public async Task LeaveUnlessMember()
    {
        if (!await CheckMembership()) return;
        if (DataManager.Guild.IsInGuildState())
        {
            // They may have lost their post.
            OfScene<GuildLobbyInfoContent>().UpdateRights();
            return;
        }

        LeadOut();
    }

    /// <summary>For who is no member any more: out of the guild, and a word if they were sent away.</summary>
    public static void LeadOut()
    {
        Leave();
        DataManager.Guild.IsCheckGuildKickOut();
    }

    /// <summary>Closes all pages and popups that were opened from the guild's hall. Whoever is elsewhere is not disturbed.</summary>
    public static void Leave()
    {
        DataManager.Badge.SetData(BadgeDataManager.Category.Guild);
        if (PageManager.GetHasOpenedPage<GuildPage>() == null) return;
        PopupManager.CloseAll();
        DataManager.GameMode.ResetCampaignMode();
        PageManager.CloseAll(static page => page is PageId.Guild or PageId.GuildLobbyInfo or PageId.GuildSearch or (>= PageId.GuildRaid and <= PageId.GuildDuel)
            or PageId.DeckSetup or PageId.HelperSetup or PageId.Community);
    }

    protected override void OnDestroyed() => NetworkHandler.OnNetworkExceptionAction -= OnRefused;

    private static void Enter(Func<Task> way) => _ = Lobby.Enter(way);

    private void OnRefused(Exception fault)
    {
        int code = fault is QvApiException refusal ? refusal.ResultCode : 0;
        if (DataManager.Guild.IsInGuildState())
        {
            if (code is QvErrorCode.ECG_NOT_HAS_GUILD or QvErrorCode.ECG_GUILD_NOT_FOUND or QvErrorCode.ECG_NO_PERMISSION) _ = LeaveUnlessMember();
        }
        else if (code == QvErrorCode.ECG_ALREADY_HAS_GUILD)
        {
            _ = EnterIfMember();
        }
    }

    /// <summary>Somebody who still looks for a guild may have been let in by one to which they had applied.</summary>
    private async Task EnterIfMember()
    {
        if (!await CheckMembership() || !DataManager.Guild.IsInGuildState()) return;
        PopupManager.CloseAll();
        GuildCreateJoinContent.Welcome();
    }

    /// <returns>False when this is being done already, or comes too late.</returns>
    private async Task<bool> CheckMembership()
    {
        if (_isChecking) return false;
        _isChecking = true;
        await NetworkHandler.InBackgroundAsync(static () => DataManager.Guild.OnReqGetGuildAndUserAsync(null));
        _isChecking = false;
        return !IsGone;
    }
}
