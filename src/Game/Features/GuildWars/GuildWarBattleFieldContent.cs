using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.Guild.War;
using static Game.Ui.Rows.Guilds.GuildWarBattleFieldListItem;
using static Game.Ui.Rows.Guilds.GuildWarMemberState;
using GuildWarBgType = QvMetaTable.Tables.GuildWarBgType;

namespace Game.Features.GuildWars;

/// <summary>The battlefield: everybody's castle, whom the player may attack, and what the last attack has brought.</summary>
public sealed class GuildWarBattleFieldContent : ContentBase
{
    private GuildWarBattleFieldPage? _view;
    private bool _isReloading;

    /// <summary>Known as soon as the page is open.</summary>
    public InfoData Data { get; private set; } = null!;

    private static GuildDataManager Guild => DataManager.Guild;

    public override async Task OnStartContentAsync()
    {
        if (!await Guild.OnReqWarBattleFieldAsync() || IsGone) return;
        SetData();
        await OpenPageAsync();
        ReportBattle();
    }

    public Task OpenPageAsync() => PageManager.OpenPageAsync(PageId.GuildWarBattleField, page => (_view = (GuildWarBattleFieldPage)page).OnInitialize(this));

    public override void OnEndContent() => PopupManager.CloseAll();

    /// <summary>Takes over what is known of the field.</summary>
    public void SetData()
    {
        if (Guild.WarBattleFieldResponse is not { } field) return;
        var lanes = Lanes(Guild.GuildWarData?.BgType ?? GuildWarBgType.Day, field.PlayerMemberStates ?? [], field.OpponentMemberStates ?? []);
        Data = new InfoData(field, lanes, Guild.GetWarState() == WarState.EndWar, Guild.GetWarParticipant());
    }

    /// <summary>The field is known anew. What was shown of a defence may be wrong by now.</summary>
    public void UpdateData()
    {
        if (PopupManager.GetTopPopup() is GuildWarDefenseInfoPopup { IsOpened: true } defence) defence.Close();
        SetData();
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }

    /// <summary>A beaten troop is up again, or night falls. However much happens at once, the server is asked once.</summary>
    public async Task LookAgain()
    {
        if (_isReloading) return;
        _isReloading = true;
        await NetworkHandler.InBackgroundAsync(static () => Guild.OnReqWarBattleFieldAsync());
        _isReloading = false;
    }

    public void OnVictoryPointsRank() => Enter(async () =>
    {
        if (await NetworkHandler.Guild.GetWarVictoryPointRankAsync() is { } answer && !IsGone) ShowRanks(answer);
    });

    public static void ShowRanks(WarVictoryPointRankResponse ranks) =>
        PopupManager.OpenPopup(PopupId.GuildWarVictoryPointsRank, popup => ((GuildWarVictoryPointsRankPopup)popup).UpdateView(ranks.VictoryPointRanks ?? []));

    public void OnParticipationRecord() => Enter(async () =>
    {
        if (await NetworkHandler.Guild.GetWarParticipationRecordAsync() is { } answer && !IsGone) ShowParticipation(answer);
    });

    public static void ShowParticipation(WarParticipationRecordResponse log) =>
        PopupManager.OpenPopup(PopupId.GuildWarParticipationRecord, popup => ((GuildWarParticipationRecordPopup)popup).UpdateView(log.WarParticipationRecords ?? []));

    /// <summary>Shows who holds a castle. Others attack as well, so an opponent is looked up anew.</summary>
    public void OnDefenseInfo(MemberType type, MemberStateData card) => Enter(async () =>
    {
        if (type == MemberType.Opponent && !Data.IsEndWar)
        {
            if (!await Guild.OnReqWarBattleFieldAsync() || IsGone) return;
            if (Data.Lanes.Find(lane => lane.OpponentTeamData?.UserId == card.UserId)?.OpponentTeamData is not { } now) return;
            card = now;
        }

        if (!card.IsPlayerTeam) Guild.WarCurrentOpponentPowerRank = card.PowerRank;
        var defence = OfScene<GuildWarDefenseInfoContent>();
        defence.SetData(card, Data.EntryAttackCount, Data.Field.AttackMaxCount, Data.IsParticipant, UpdateData);
        defence.OnStartContent();
    });

    private static void Enter(Func<Task> way) => _ = SceneController.LobbyScene!.Enter(way);

    /// <summary>The strongest of both guilds face each other in the first lane.</summary>
    private static List<ItemData> Lanes(GuildWarBgType time, List<WarMemberState> players, List<WarMemberState> opponents)
    {
        int count = Math.Max(players.Count, opponents.Count);
        return [.. Enumerable.Range(0, count).Select(place => new ItemData
        {
            Index = place,
            BgType = time,
            Position = place % 2 == 0 ? Position.InSide : Position.OutSide,
            IsBgGradationTop = place == 0,
            IsBgGradationBottom = place == count - 1,
            PlayerTeamData = place < players.Count ? new MemberStateData(players[place], true, place) : null,
            OpponentTeamData = place < opponents.Count ? new MemberStateData(opponents[place], false, place) : null,
        })];
    }

    /// <summary>Tells once what the player's last attack has brought.</summary>
    private static void ReportBattle()
    {
        if (Guild.WarBattleResult is not { } result) return;
        Guild.ClearWarBattleResult();
        if (result.EventRewards is { Count: > 0 } rewards)
        {
            DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, rewards);
            PopupManager.OpenRewardPopup(UIUtils.GetRewardList(rewards), ShowWarBattlePoints);
        }
        else
        {
            ShowWarBattlePoints();
        }

        void ShowWarBattlePoints()
        {
            const float LongToast = 3;
            var (won, total) = (UIUtils.ToMonetary(result.VictoryPoints), UIUtils.ToMonetary(result.TotalVictoryPoints));
            ToastManager.ShowSystemMsg(LocalText.GetStringFormat("Guild_War_Battle_Result", won, total), LongToast);
        }
    }

    /// <summary>The field as the page shows it.</summary>
    public sealed record InfoData(WarBattleFieldResponse Field, List<ItemData> Lanes, bool IsEndWar, bool IsParticipant)
    {
        /// <summary>Attacks that the player has left.</summary>
        public int EntryAttackCount => Math.Max(0, Field.AttackMaxCount - Field.AttackCount);
    }
}
