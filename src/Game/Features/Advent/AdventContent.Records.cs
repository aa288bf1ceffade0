using Game.Features.Advent.Rankings;
using Game.Ui.Rows.Advents;
using QvApiModels.Advent;
using QvMetaTable.Tables;
using AdventFieldRow = QvMetaTable.Tables.AdventFieldData;

namespace Game.Features.Advent;

/// <content>What the parts of the page show.</content>
public sealed partial class AdventContent
{
    /// <summary>The parades that are in town.</summary>
    public List<AdventSelectListItem.ItemData> SelectListItemDatas { get; } = [];

    /// <summary>The plans on offer.</summary>
    public List<AdventOperationListItem.ItemData> OperationListItemDatas { get; } = [];

    public Lobby? LobbyData { get; private set; }

    public LobbyReward? RewardData { get; private set; }

    public Field? FieldData { get; private set; }

    public bool IsClearField(int fieldId) => FieldData?.ClearFieldIds.Contains(fieldId) == true;

    public void SetSelectData()
    {
        SelectListItemDatas.Clear();
        foreach (var lobby in Advent.GetAdventLobbies())
            if (MetaTableManager.AdventLobbyRepository.Get(lobby.Id) is { } row)
                SelectListItemDatas.Add(new AdventSelectListItem.ItemData(row, lobby.SeasonEndAt) { Index = SelectListItemDatas.Count });
    }

    public void SetOperationData()
    {
        OperationListItemDatas.Clear();
        foreach (int id in Advent.CurrentAdventLobby?.OperationIds ?? []) OperationListItemDatas.Add(new AdventOperationListItem.ItemData(id, OperationListItemDatas.Count));
    }

    public void SetLobbyData()
    {
        if (Advent.CurrentAdventLobby is not { } lobby) return;
        bool isRanked = lobby.Order > 0;
        float share = isRanked && lobby.TotalUser > 0 ? (float)lobby.Order / lobby.TotalUser : 0;
        LobbyData = new Lobby(Advent.CurrentAdventData?.RewardGroupNum ?? 0, lobby.First, isRanked, lobby.Order, share, lobby.TotalUser);
    }

    public void SetRewardLobbyData(AdventEndRankResponse answer)
    {
        var ranked = (answer.RankerList ?? []).FindAll(static player => player.RankingOrder > 0);
        RewardData = new LobbyReward(
            [.. ranked.Where(static player => player.RankingOrder <= 3).Select(static player => new AdventTopRank.Data(player))],
            [.. ranked.Where(static player => player.RankingOrder > 3).Select(static (player, i) => new AdventChallengerRankListItem.ItemData(player, i))],
            new AdventMyRank.Data(answer.UserRank, answer.TotalUser));
        CurRestBgType = ranked.Count > 0 ? RestBgType.Blue : RestBgType.Red;
    }

    public void SetFieldData()
    {
        var (field, raid) = (Advent.GetCurrentAdventField(), Advent.GetCurrentAdventBossRaid());
        var (selected, cleared) = (field?.SelectedFieldIds ?? [], field?.ClearFieldIds ?? []);
        bool isAllClear = field != null && selected.TrueForAll(cleared.Contains);
        if (!isAllClear)
        {
            var shown = Advent.GetSaveData();
            (shown.IsDoorAppearFx, shown.IsRaidBossAppearFx) = (false, false);
        }

        FieldData = new Field(
            MetaTableManager.AdventOperationRepository.Get(field?.OperationId ?? 0),
            [.. selected.Order().Select(static id => MetaTableManager.AdventFieldRepository.Get(id)).OfType<AdventFieldRow>()],
            cleared,
            MetaTableManager.AdventBossRepository.Get(raid?.BossId ?? 0),
            isAllClear,
            raid is { IsFirstClear: true });
    }

    private void OnResField(AdventFieldResponse answer)
    {
        Advent.SetFieldData(answer);
        SetFieldData();
    }

    /// <summary>The season's square.</summary>
    /// <param name="First">The best player; null as long as nobody has a score.</param>
    /// <param name="MyOrderPer">The share of players up to the player's own place.</param>
    public sealed record Lobby(int RewardGroupNum, AdventRankingList? First, bool HasMyOrder, long MyOrder, float MyOrderPer, long TotalUser);

    /// <summary>The final ranking.</summary>
    public sealed record LobbyReward(List<AdventTopRank.Data> TopRanks, List<AdventChallengerRankListItem.ItemData> LowRanks, AdventMyRank.Data MyRank)
    {
        public bool HasRanks => TopRanks.Count > 0 || LowRanks.Count > 0;
    }

    /// <summary>A march.</summary>
    /// <param name="IsFirstClear">The leader was beaten before, so there is no first reward.</param>
    public sealed record Field(
        AdventOperationData? OperationData, List<AdventFieldRow> FieldDatas, List<int> ClearFieldIds, AdventBossData? BossData, bool IsAllClear, bool IsFirstClear);
}
