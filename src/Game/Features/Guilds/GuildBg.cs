using System.Globalization;
using System.Numerics;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvApiModels.Auth;
using QvApiModels.Guild.Raid;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Guilds;

/// <summary>The guild's house. Over each of its signs stands what the guild needs from the player today.</summary>
public sealed partial class GuildBg : ContentBgBase<GuildContent>, IContentPart
{
    private const int ClerkId = 8600009;
    private const float TableZoom = 2, ZoomSeconds = 0.4f;

    private static readonly Vector2 TablePlace = new(0, 223);

    [Bind] private Transform _rtZoom;
    [Bind] private CanvasGroup _rooms;
    [Bind] private SkeletonGraphic _sgExNPC;
    [Bind] private UIGuildMark _guildMark;

    [Bind] private Button _btnAttendance;
    [Bind] private Button _btnManage;
    [Bind] private Button _btnShop;
    [Bind] private Button _btnWar;
    [Bind] private Button _btnRaid;
    [Bind] private Button _btnDuel;
    [Bind] private Button _btnRanking;
    [Bind] private Button _btnRankReward;

    [Bind] private GameObject _goApplications;
    [Bind] private Text _txtApplications;
    [Bind] private GameObject _goAttended;
    [Bind] private GameObject _goWarState;
    [Bind] private Text _txtWarState;
    [Bind] private UIContentProgress _warProgress;
    [Bind] private GameObject _goGuildRaidProgress;
    [Bind] private Image _imgGuildRaidColor;
    [Bind] private Image _imgGuildRaidColorAttribute;
    [Bind] private Text _txtGuildRaidStep;
    [Bind] private UIContentProgress _raidProgress;
    [Bind] private GameObject _goRankCalculate;
    [Bind] private GameObject _goRankingChanges;
    [Bind] private Text _txtRankingChanges;
    [Bind] private Image _imgRankRewardIcon;
    [Bind] private Text _txtRankRewardCount;

    /// <summary>Until the war goes on to its next state, or a new day brings a new puzzle.</summary>
    [Bind] private Countdown _news;

    public bool Fits(IContent content) => content is GuildContent;

    public void UpdateView()
    {
        ShowSigns();
        _news.Begin(DataManager.Guild.LobbyEndsAt, AskForNews);
    }

    /// <summary>Goes near to the table by the fire, or back.</summary>
    public void SetGuildAttendGameMode(bool onOff)
    {
        _rooms.CatchesTouches = !onOff;
        _rooms.FadeTo(onOff ? 0 : 1, ZoomSeconds);
        _rtZoom.ScaleTo(onOff ? TableZoom : 1, ZoomSeconds);
        _rtZoom.MoveTo(onOff ? TablePlace : Vector2.Zero, ZoomSeconds, snaps: true);
    }

    public void UpdateMark() => _guildMark.Show(DataManager.Guild.GuildAndUser?.MarkId ?? 0);

    public void UpdateRankReward()
    {
        var ranking = DataManager.Guild.GuildRank;
        int rewardId = ranking is { Settled: true, Rewarded: false } ? ranking.PlayerGuild?.RewardDataId ?? 0 : 0;
        _btnRankReward.GameObject.SetActive(rewardId > 0);
        if (MetaTableManager.GuildRankRewardRepository.Get(rewardId) is not { } row) return;
        if (UIUtils.GetMainRewardItemData(row.RewardId, 0) is not { RewardType: RewardListItem.RewardType.Currency } reward) return;
        _imgRankRewardIcon.Sprite = AtlasService.GetCurrencyLargeIcon(reward.MetaId);
        _txtRankRewardCount.Value = reward.Amount.ToString(CultureInfo.InvariantCulture);
    }

    protected override void OnStarted()
    {
        GameUtils.SetUINpcSpine(_sgExNPC, ClerkId, useFlip: false, usePosition: false, useScale: false);
        _btnManage.Clicked += GuildContent.OnReqGuildInfo;
        _btnShop.Clicked += GuildContent.OnShop;
        _btnWar.Clicked += () => Open(ServiceMaintenanceEnums.GuildWar, _content.OnReqWar);
        _btnRaid.Clicked += () => Open(ServiceMaintenanceEnums.GuildRaid, _content.OnReqRaid);
        _btnDuel.Clicked += () => Enter(_content.OnOpenDuel);
        _btnRanking.Clicked += GuildContent.OnRankingPopup;
        _btnRankReward.Clicked += () => GuildContent.OnReqRankReward(UpdateRankReward);
        _btnAttendance.Clicked += () => _content.OnAttendance();
    }

    private static void Enter(Func<Task> way) => _ = Shell.GameService.Instance.SceneController.LobbyScene!.Enter(way);

    private static void Open(ServiceMaintenanceEnums service, Func<Task> way) => DataManager.Maintenance.CheckMaintenance(service, () => Enter(way));

    private static string GetChange(int change) => change switch
    {
        < 0 => LocalText.GetStringFormat("Guild_Rank_Down", -change),
        0 => "(-)",
        _ => LocalText.GetStringFormat("Guild_Rank_Up", change),
    };

    private void ShowSigns()
    {
        UpdateMark();
        UpdateRank();
        int applications = DataManager.Guild.GuildUsers?.Joinings?.Count ?? 0;
        _goApplications.SetActive(applications > 0);
        _txtApplications.Value = applications.ToString(CultureInfo.InvariantCulture);
        _goAttended.SetActive(!DataManager.Guild.CanAttendance());
        _warProgress.ShowWar(_goWarState, _txtWarState);
        SetGuildRaidProgress();
    }

    /// <summary>With the answer come rewards of battles that are over, so the lobby asks. The table is left in peace: the way back from it looks again.</summary>
    private void AskForNews()
    {
        if (_rooms.CatchesTouches) Shell.GameService.Instance.NetworkHandler.InBackground(() => _ = ShowNews());
    }

    private async Task ShowNews()
    {
        // Monday brings a new ranking, and what the last week has earned.
        var ranking = DataManager.Guild.OnReqGetRankAsync(null);
        await Shell.GameService.Instance.SceneController.LobbyScene!.OpenGuildContentsResultConfirmPopup();
        await ranking;
        if (IsGone) return;
        ShowSigns();
        _news.Begin(Countdown.Soon(DataManager.Guild.LobbyEndsAt), AskForNews);
    }

    private void UpdateRank()
    {
        var ranking = DataManager.Guild.GuildRank;
        _goRankCalculate.SetActive(ranking is not { Settled: true });
        UpdateRankReward();
        var own = ranking is { Settled: true } ? ranking.PlayerGuild : null;
        _goRankingChanges.SetActive(own is { Order: > 0 });
        if (own is { Order: > 0 })
            _txtRankingChanges.Value = $"{LocalText.GetString(MetaTableManager.GuildRankRewardRepository.Get(own.RewardDataId)?.StringId)} {GetChange(own.PrevOrder - own.Order)}";
    }

    private void SetGuildRaidProgress()
    {
        var guild = DataManager.Guild;
        bool isOpen = guild.CurrentRaidState == RaidState.Open;
        _goGuildRaidProgress.SetActive(isOpen);
        _raidProgress.SetActive(isOpen);
        if (!isOpen) return;
        _raidProgress.SetView(GameMode.GuildRaid);
        _imgGuildRaidColor.Sprite = AtlasService.GetBlockIcon(guild.CurrentRaidBossColorType);
        _txtGuildRaidStep.Value = LocalText.GetStringFormat("Guild_Raid_Level", guild.CurrentRaidLevel);
        bool usesSymbols = DataManager.SettingBlockDataManager.SettingBlockData.UseSymbol;
        _imgGuildRaidColorAttribute.GameObject.SetActive(usesSymbols);
        if (usesSymbols) _imgGuildRaidColorAttribute.Sprite = AtlasService.GetEnemyAttributeIcon(guild.CurrentRaidBossColorType);
    }
}
